import { Platform } from 'react-native'
import { listen, ownModule } from '../ownModule'
import type { Push } from './types'

interface PushModule {
  getToken?: () => Promise<string>
  registerForPushNotifications?: () => void
  getNotificationData: () => Promise<unknown>
}

const [name, tokenEvent] =
  Platform.OS === 'ios'
    ? ['PushNotificationsModule', 'registered_notification_token']
    : ['FirebaseMessagingModule', 'new_notification_token']
const module = ownModule<PushModule>(name)

export const push: Push = {
  getToken: async () => {
    if (!module?.getToken) throw new Error('This build has no push messages')
    return module.getToken()
  },
  register: () => module?.registerForPushNotifications?.(),
  getLaunchNotification: async () => module?.getNotificationData(),
  onToken: (listener) => listen(module, tokenEvent, listener),
  onNotification: (listener) => listen(module, 'received_notification', listener),
}
