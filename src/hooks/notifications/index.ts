export type { NotificationPayload } from '../../app/store/atoms/notification'
export { formatData } from './formatData'
export {
  BROADCAST_EVENT_TYPES,
  flatten,
  getDestination,
  getNewsOf,
  isRead,
  readId,
  SERVICE_REQUEST_EVENT_TYPES,
  type AnyNotification,
} from './getDestination'
export { getUnitToSwitchTo } from './getUnitToSwitchTo'
export {
  clearReceivedNotification,
  followNotifications,
  getReceivedNotification,
  registerNotificationListener,
  useReceivedNotification,
} from './received'
