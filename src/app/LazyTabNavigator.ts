import { preloadableScreen } from './lazyScreen'

export const { Screen: LazyTabNavigator, preload: preloadTabs } = preloadableScreen(
  () => import('./TabNavigator'),
  'TabNavigator',
)
