export { useDebugCapturedPushNotifications, useDebugCapturePushNotification } from './capturedNotifications'
export { DebugMenuContextProvider, useDebugMenuContext, type DebugMenuContextValue } from './DebugMenuContext'
