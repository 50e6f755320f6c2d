import { record } from '../standIn'
import type { SupportChat } from './types'

export type { ChatUser } from './types'

let isLoggedIn = false

export const supportChat: SupportChat = {
  initialize: () => record('supportChat.initialize'),
  isLoggedIn: async () => isLoggedIn,
  setUserHash: async () => record('supportChat.setUserHash'),
  login: async () => {
    record('supportChat.login')
    isLoggedIn = true
  },
  updateUser: async () => record('supportChat.updateUser'),
  setBottomPadding: async (padding) => record('supportChat.setBottomPadding', { padding }),
  logout: async () => {
    record('supportChat.logout')
    isLoggedIn = false
  },
  setPushToken: async () => record('supportChat.setPushToken'),
  handlePushMessages: () => record('supportChat.handlePushMessages'),
}
