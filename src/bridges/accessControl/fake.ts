import { fakeState } from '../fakes'
import type { AccessControl } from './types'

/** `unauthenticate` can be replaced to fail or to hang. */
const state = fakeState(() => ({
  authenticated: true,
  listening: true,
  applePay: true,
  unauthenticate: async () => {
    state.authenticated = false
  },
}))

export const accessControl = {
  state,
  removeBleStatusListeners: () => {
    state.listening = false
  },
  unauthenticate: () => state.unauthenticate(),
  enableApplePay: () => {
    state.applePay = true
  },
  disableApplePay: () => {
    state.applePay = false
  },
} satisfies AccessControl & Record<string, unknown>
