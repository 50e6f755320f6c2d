import { getPhoneSystem } from '@habitra/utils'
import { authenticated } from '../http'

const path = '/v1/mobile-devices'

/** Where the platform sends this session's notifications. */
export const notificationTokenApi = {
  postNotificationToken: async (token: string) => {
    const api = await authenticated()
    return api.post<unknown>(path, { notification_token: token, platform: getPhoneSystem() })
  },
  deleteNotificationToken: async () => {
    const api = await authenticated()
    await api.delete(path)
  },
}
