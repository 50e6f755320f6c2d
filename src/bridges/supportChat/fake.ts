import { fakeState } from '../fakes'
import type { ChatPlace, ChatUser, SupportChat } from './types'

export type { ChatPlace, ChatUser } from './types'

/** `logout` can be replaced to fail or to hang; `failure` is that of every step of a sign-in. */
const state = fakeState(() => ({
  loggedIn: true,
  pushToken: undefined as string | undefined,
  handled: 0,
  environment: undefined as string | undefined,
  userHash: undefined as string | undefined,
  user: undefined as Partial<ChatUser> | undefined,
  bottomPadding: 0,
  presented: [] as ChatPlace[],
  failure: undefined as Error | undefined,
  logout: async () => {
    state.loggedIn = false
  },
}))

const step = async (change: Partial<typeof state>) => {
  if (state.failure) throw state.failure
  Object.assign(state, change)
}

export const supportChat = {
  state,
  initialize: (environment) => void (state.environment = environment),
  isLoggedIn: async () => state.loggedIn,
  setUserHash: (userHash) => step({ userHash }),
  login: ({ userId, email }) => step({ loggedIn: true, user: { ...state.user, userId, email } }),
  updateUser: (user) => step({ user: { ...state.user, ...user } }),
  setBottomPadding: (bottomPadding) => step({ bottomPadding }),
  logout: () => state.logout(),
  setPushToken: async (token) => {
    state.pushToken = token
  },
  handlePushMessages: () => {
    state.handled += 1
  },
  present: async (place) => {
    if (state.failure) throw state.failure
    state.presented.push(place)
  },
} satisfies SupportChat & Record<string, unknown>
