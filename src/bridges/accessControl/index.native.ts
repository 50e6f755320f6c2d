import { ownModule } from '../ownModule'
import type { AccessControl } from './types'

const bluetooth = ownModule<{ removeBleStatusListeners: () => void }>('BluetoothStatusModule')
const waveLynx = ownModule<{ unauthenticate: () => Promise<void> }>('WaveLynxModule')

export const accessControl: AccessControl = {
  removeBleStatusListeners: () => bluetooth?.removeBleStatusListeners(),
  unauthenticate: async () => waveLynx?.unauthenticate(),
}
