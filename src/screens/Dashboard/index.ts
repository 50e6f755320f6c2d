export { DashboardEditButton } from './DashboardEditButton'
export { transformPreferredScenes, useFilteredDashboardWidgets } from './data'
export { HomeScreen } from './HomeScreen'
