import { TurboModuleRegistry, type TurboModule } from 'react-native'
import type { SupportChat } from './types'

interface IntercomModule extends TurboModule {
  logout: () => Promise<boolean>
  sendTokenToIntercom: (token: string) => Promise<boolean>
  /** Newer versions of the service's module do this by themselves. */
  handlePushMessage?: () => void
}

const module = TurboModuleRegistry.get<IntercomModule>('IntercomModule')

export const supportChat: SupportChat = {
  logout: async () => module?.logout(),
  setPushToken: async (token) => module?.sendTokenToIntercom(token),
  handlePushMessages: () => module?.handlePushMessage?.(),
}
