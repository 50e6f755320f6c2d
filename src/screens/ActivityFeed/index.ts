export { ActivityFeedFilters } from './ActivityFeedFilters'
export { ActivityFeedTabNavigator } from './ActivityFeedTabNavigator'
export { ActivityStack } from './ActivityStack'
export { DeviceActivityFeed } from './DeviceActivityFeed'
