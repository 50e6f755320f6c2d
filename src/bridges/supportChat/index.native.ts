import { TurboModuleRegistry, type TurboModule } from 'react-native'
import { ownModule } from '../ownModule'
import type { SupportChat } from './types'

export type { ChatUser } from './types'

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
  /** Newer versions of the service's module do this by themselves. */
  handlePushMessage?: () => void
}

const module = TurboModuleRegistry.get<IntercomModule>('IntercomModule')
const startUp = ownModule<{ getEnvironmentAndInitialize: (environment: string) => void }>('IntercomSupportModule')

export const supportChat: SupportChat = {
  initialize: (environment) => startUp?.getEnvironmentAndInitialize(environment),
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
  setBottomPadding: async (padding) => module?.setBottomPadding(padding),
  logout: async () => module?.logout(),
  setPushToken: async (token) => module?.sendTokenToIntercom(token),
  handlePushMessages: () => module?.handlePushMessage?.(),
}
