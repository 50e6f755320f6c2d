/*
 * Loads the tabs when needed, or ahead through `preloadTabs`.
 */
import { preloadableScreen } from '../components/LateScreen'

export const { Screen: LazyTabNavigator, preload: preloadTabs } = preloadableScreen(
  () => import('./TabNavigator'),
  'TabNavigator',
)
