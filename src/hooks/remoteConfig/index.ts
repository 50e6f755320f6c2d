export { useAppleWatchAnalytics } from './useAppleWatchAnalytics'
export { flagNames, useRemoteConfig } from './useRemoteConfig'
