import {
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  AndroidImportance,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  setNotificationChannelAsync,
  unregisterForNotificationsAsync,
  type NotificationResponse,
} from 'expo-notifications'
import { channel } from './channel.json'
import type { Push } from './types'

/** Android: the latest answer to who asked for the token. */
let asked: Promise<string> | undefined
let leaving: Promise<void> | undefined

// Over the open app, too, the library shows a message as on the locked phone: it waits for a tap.
export const push: Push = {
  getToken: async (kind) => {
    // Without it Android makes a kind of its own for the first message, which shows over no other app, and keeps that.
    await setNotificationChannelAsync(channel, { name: kind, importance: AndroidImportance.HIGH, enableVibrate: true })
    asked = askForToken()
    return asked
  },
  register: async () => void (await askForToken()),
  unregister: () => {
    // Android needs a network for it. Who stays signed out is unregistered at the next start of the app.
    leaving = unregisterForNotificationsAsync().catch((error) =>
      console.warn(`Error unregistering the phone: ${error}`),
    )
  },
  getLaunchNotification: async () => {
    const response = getLastNotificationResponse()
    return response && getData(response)
  },
  onToken: (listener) => {
    const subscription = addPushTokenListener(async ({ data: token }) => {
      // Android calls a token new that was only asked for.
      if (token !== (await asked?.catch(() => undefined))) listener({ token })
    })
    return () => subscription.remove()
  },
  onNotification: (listener) => {
    const subscription = addNotificationResponseReceivedListener((response) => listener(getData(response)))
    return () => subscription.remove()
  },
}

/** A sign-out that is still under way would take back the next resident's token. */
async function askForToken(): Promise<string> {
  await leaving
  return (await getDevicePushTokenAsync()).data
}

/** On an iPhone the content holds only data from the library's own service, and the trigger those of the platform. */
function getData({ notification }: NotificationResponse) {
  const { trigger, content } = notification.request
  return (trigger && 'payload' in trigger && trigger.payload) || content.data
}
