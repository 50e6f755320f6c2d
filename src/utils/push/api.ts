import { getPhoneSystem } from '@habitra/utils'
import { api } from '../http'

const path = '/v1/mobile-devices'

/** Where the platform sends this session's notifications. */
export const notificationTokenApi = {
  postNotificationToken: (token: string) =>
    api.post<unknown>(path, { notification_token: token, platform: getPhoneSystem() }),
  deleteNotificationToken: () => api.delete<unknown>(path),
}
