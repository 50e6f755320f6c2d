import { record } from '../standIn'
import type { SupportChat } from './types'

export const supportChat: SupportChat = {
  logout: async () => record('supportChat.logout'),
  setPushToken: async () => record('supportChat.setPushToken'),
  handlePushMessages: () => record('supportChat.handlePushMessages'),
}
