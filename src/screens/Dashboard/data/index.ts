export { getRecentBroadcastMessages, transformPreferredScenes } from './filters'
export { usePrimaryWidgets } from './primaryWidgets'
export { useFilteredDashboardWidgets, useFilteredScenes } from './useDashboardChoices'
export { useHomeScreenData, type HomeScreenData, type HomeScreenStatus } from './useHomeScreenData'
