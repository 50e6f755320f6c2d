export { useAppleWatchAnalytics } from './useAppleWatchAnalytics'
export {
  useDebugFeatureFlagsQuery,
  useFeatureFlags,
  useSetDebugFeatureFlagsMutation,
  type FeatureFlagOverrides,
} from './useFeatureFlags'
export { flagNames, useRemoteConfig } from './useRemoteConfig'
