import { fakeState } from '../fakes'
import type { SupportChat } from './types'

/** `logout` can be replaced to fail or to hang. */
const state = fakeState(() => ({
  loggedIn: true,
  pushToken: undefined as string | undefined,
  handled: 0,
  logout: async () => {
    state.loggedIn = false
  },
}))

export const supportChat = {
  state,
  logout: () => state.logout(),
  setPushToken: async (token) => {
    state.pushToken = token
  },
  handlePushMessages: () => {
    state.handled += 1
  },
} satisfies SupportChat & Record<string, unknown>
