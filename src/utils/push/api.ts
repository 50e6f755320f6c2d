import { getPhoneSystem } from '@habitra/utils'
import { anyAnswer, api } from '../http'

const path = '/v1/mobile-devices'

/** Where the platform sends this session's notifications. */
export const notificationTokenApi = {
  postNotificationToken: (token: string) =>
    api.post(path, { notification_token: token, platform: getPhoneSystem() }, anyAnswer),
  deleteNotificationToken: () => api.delete(path, anyAnswer),
}
