export { getRecentBroadcastMessages, transformPreferredScenes } from './filters'
export { usePrimaryWidgets } from './primaryWidgets'
export { useFilteredDashboardWidgets } from './useDashboardChoices'
export { useHomeScreenData, type HomeScreenData, type HomeScreenStatus } from './useHomeScreenData'
