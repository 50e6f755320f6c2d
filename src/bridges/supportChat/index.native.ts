import { otherwise } from '@habitra/utils'
import { PixelRatio, Platform, TurboModuleRegistry, type TurboModule } from 'react-native'
import type { ChatPlace, SupportChat } from './types'

export type { ChatPlace, ChatUser } from './types'

interface UserAttributes {
  userId?: string
  email?: string
  name?: string
  phone?: string
  customAttributes?: Record<string, string>
  companies?: { id: string }[]
}

interface IntercomModule extends TurboModule {
  isUserLoggedIn: () => Promise<boolean>
  setUserHash: (hash: string) => Promise<boolean>
  loginUserWithUserAttributes: (user: UserAttributes) => Promise<boolean>
  updateUser: (user: UserAttributes) => Promise<boolean>
  setBottomPadding: (padding: number) => Promise<boolean>
  logout: () => Promise<boolean>
  sendTokenToIntercom: (token: string) => Promise<boolean>
  presentContent: (content: { type: string; id?: string; ids?: readonly string[] }) => Promise<boolean>
  presentIntercomSpace: (space: 'HELP_CENTER' | 'MESSAGES') => Promise<boolean>
  /** Newer versions of the service's module do this by themselves. */
  handlePushMessage?: () => void
}

/** By its name, since the package's own entry throws in a build without the service. */
const module = TurboModuleRegistry.get<IntercomModule>('IntercomModule')

export const supportChat: SupportChat = {
  // The build holds the service's keys and starts it with the app.
  initialize: () => {},
  isLoggedIn: async () => (await module?.isUserLoggedIn()) ?? false,
  setUserHash: async (hash) => module?.setUserHash(hash),
  login: async ({ userId, email }) => module?.loginUserWithUserAttributes({ userId, email }),
  updateUser: async ({ name, phone, organizationId }) =>
    module?.updateUser({
      name,
      phone,
      customAttributes: { user_type: 'Resident' },
      companies: [{ id: organizationId }],
    }),
  // Android's service counts in pixels.
  setBottomPadding: async (padding) =>
    module?.setBottomPadding(Platform.OS === 'android' ? PixelRatio.getPixelSizeForLayoutSize(padding) : padding),
  logout: async () => module?.logout(),
  setPushToken: async (token) => module?.sendTokenToIntercom(token),
  handlePushMessages: () => module?.handlePushMessage?.(),
  present: async (place) => module && present(module, place),
}

function present(module: IntercomModule, place: ChatPlace) {
  switch (place.type) {
    case 'article':
      return module.presentContent({ type: 'ARTICLE', id: place.id })
    case 'collections':
      return module.presentContent({ type: 'HELP_CENTER_COLLECTIONS', ids: place.ids })
    case 'conversation':
      return module.presentContent({ type: 'CONVERSATION', id: place.id })
    case 'helpCenter':
      return module.presentIntercomSpace('HELP_CENTER')
    case 'messages':
      return module.presentIntercomSpace('MESSAGES')
    default:
      return otherwise(place, undefined)
  }
}
