export { useNotificationAction, type NotificationAction } from './useNotificationAction'
