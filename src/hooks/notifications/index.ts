export type { NotificationPayload } from '../../app/store/atoms/notification'
export { formatData } from './formatData'
export { flatten, getDestination, isRead, readId, type AnyNotification } from './getDestination'
export { getUnitToSwitchTo } from './getUnitToSwitchTo'
export {
  clearReceivedNotification,
  followNotifications,
  getReceivedNotification,
  registerNotificationListener,
  useReceivedNotification,
} from './received'
