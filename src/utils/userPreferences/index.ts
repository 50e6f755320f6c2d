export { migrateUserPreferences } from './migrations'
export {
  clearUserPreferences,
  getIsLayoutKnownQueryKey,
  getUserPreferences,
  isLayoutUnread,
  setUserPreferences,
} from './preferences'
export {
  getDashboardWidgetKey,
  singleWidgets,
  widgetTypes,
  type DashboardWidget,
  type SceneWidget,
  type SingleWidgetType,
  type UserPreferences,
} from './types'
