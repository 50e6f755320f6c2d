export { FeedbackSubmittedIllustration } from './FeedbackSubmittedIllustration'
