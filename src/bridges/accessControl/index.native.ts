import { ownModule } from '../ownModule'
import type { AccessControl } from './types'

const bluetooth = ownModule<{ removeBleStatusListeners: () => void }>('BluetoothStatusModule')
const salto = ownModule<{ enableApplePay: () => void; disableApplePay: () => void }>('SaltoModule')
const waveLynx = ownModule<{ unauthenticate: () => Promise<void> }>('WaveLynxModule')

export const accessControl: AccessControl = {
  removeBleStatusListeners: () => bluetooth?.removeBleStatusListeners(),
  unauthenticate: async () => waveLynx?.unauthenticate(),
  enableApplePay: () => salto?.enableApplePay(),
  disableApplePay: () => salto?.disableApplePay(),
}
