import { fakeEvent, fakeState } from '../fakes'
import type { AccessControl, HandsFreePass } from './types'

/** `open` and `unauthenticate` can be replaced to fail or to hang. */
const state = fakeState(() => ({
  authenticated: true,
  listening: true,
  applePay: true,
  bluetooth: true,
  /** Those that open a reader when the phone comes near. */
  passes: [] as HandsFreePass[],
  open: async (_encryptedKey: string): Promise<unknown> => undefined,
  unauthenticate: async () => {
    state.authenticated = false
  },
}))
const bleStatus = fakeEvent<{ enabled: boolean }>()
const stops: (() => void)[] = []

export const accessControl = {
  state,
  bleStatus,
  listenForBleStatusChanges: (listener) => void stops.push(bleStatus.listen(listener)),
  removeBleStatusListeners: () => {
    state.listening = false
    stops.splice(0).forEach((stop) => stop())
  },
  checkBleStatus: async () => state.bluetooth,
  requestBleEnabled: () => bleStatus.raise({ enabled: true }),
  open: (encryptedKey) => state.open(encryptedKey),
  enableApplePay: () => {
    state.applePay = true
  },
  disableApplePay: () => {
    state.applePay = false
  },
  registerRefreshWithCredential: (pass) => void state.passes.push(pass),
  unsubscribe: () => {
    state.passes = []
  },
  unauthenticate: () => state.unauthenticate(),
} satisfies AccessControl & Record<string, unknown>
