export { getAppInstallDate } from './getAppInstallDate'
export { trackedFeatures, type AppReviewPromptState, type TrackedFeature } from './promptRule'
export { requestInAppReview } from './requestInAppReview'
export {
  useAppReviewPromptStateStorage,
  useFeatureCounter,
  useTrackAppReviewResponse,
  useTrackFeatureUsage,
} from './state'
export { CurrentTimeContext, getTime, getTimeOffset, offsetTime, resetTime, useCurrentTime } from './time'
export { useAppReviewPrompt } from './useAppReviewPrompt'
