export { clearUserPreferences, getUserPreferences, setUserPreferences } from './preferences'
export {
  getDashboardWidgetKey,
  widgetTypes,
  type DashboardWidget,
  type SceneWidget,
  type UserPreferences,
} from './types'
