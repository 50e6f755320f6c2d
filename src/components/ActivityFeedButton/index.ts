export { ActivityFeedButton, activityFeedButtonLabelText } from './ActivityFeedButton'
