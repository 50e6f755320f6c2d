export { DeviceTroubleshootStack } from './DeviceTroubleshootNavigator'
export { supportApi, type FeedbackMessage } from './Support/api'
export { TroubleshootContextProvider } from './Troubleshoot'
export { useEarlierFailure } from './useEarlierFailure'
