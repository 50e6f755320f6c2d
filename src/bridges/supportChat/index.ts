import { links } from '../links'
import { record } from '../standIn'
import type { ChatPlace, SupportChat } from './types'

export type { ChatPlace, ChatUser } from './types'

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
  present: (place) => links.open(location.origin + getPath(place)),
}

/** Pages of the platform stand in for the service's screens. */
function getPath(place: ChatPlace) {
  switch (place.type) {
    case 'article':
      return `/help/articles/${place.id}`
    case 'collections':
      return `/help/collections/${place.ids.join()}`
    case 'helpCenter':
      return '/help'
    case 'messages':
      return '/support-chat'
    case 'conversation':
      return `/support-chat/${encodeURIComponent(place.id)}`
  }
}
