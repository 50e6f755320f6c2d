export type { NotificationPayload } from '../../app/store/atoms/notification'
export { formatData } from './formatData'
export { getUnitToSwitchTo } from './getUnitToSwitchTo'
export {
  clearReceivedNotification,
  getReceivedNotification,
  registerNotificationListener,
  useReceivedNotification,
} from './received'
