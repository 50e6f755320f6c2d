import { ownModule } from '../ownModule'
import type { AccessControl } from './types'

type Part<Name extends keyof AccessControl> = Pick<AccessControl, Name>

const bluetooth =
  ownModule<Part<'listenForBleStatusChanges' | 'removeBleStatusListeners' | 'checkBleStatus' | 'requestBleEnabled'>>(
    'BluetoothStatusModule',
  )
const salto = ownModule<Part<'open' | 'enableApplePay' | 'disableApplePay'>>('SaltoModule')
const waveLynx = ownModule<Part<'registerRefreshWithCredential' | 'unsubscribe' | 'unauthenticate'>>('WaveLynxModule')

export const accessControl: AccessControl = {
  listenForBleStatusChanges: (listener) => bluetooth?.listenForBleStatusChanges(listener),
  removeBleStatusListeners: () => bluetooth?.removeBleStatusListeners(),
  checkBleStatus: async () => (await bluetooth?.checkBleStatus()) ?? false,
  requestBleEnabled: () => bluetooth?.requestBleEnabled(),

  open: async (encryptedKey) => {
    if (!salto) throw new Error('This build opens no Salto locks')
    await salto.open(encryptedKey)
  },
  enableApplePay: () => salto?.enableApplePay(),
  disableApplePay: () => salto?.disableApplePay(),

  registerRefreshWithCredential: (pass) => waveLynx?.registerRefreshWithCredential(pass),
  unsubscribe: () => waveLynx?.unsubscribe(),
  unauthenticate: async () => waveLynx?.unauthenticate(),
}
