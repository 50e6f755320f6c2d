export { LoadingActivityItem } from './LoadingActivityItem'
