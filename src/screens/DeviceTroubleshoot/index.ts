export { DeviceTroubleshootStack } from './DeviceTroubleshootNavigator'
export { supportApi } from './Support/api'
export { TroubleshootContextProvider } from './Troubleshoot'
