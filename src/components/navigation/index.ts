export { createStackNavigator, type StackNavigation } from './createStackNavigator'
export { createTopTabNavigator } from './createTopTabNavigator'
export { getStackOptions } from './getStackOptions'
export { getTabOptions } from './getTabOptions'
export type { HeaderElementProps, HeaderProps, StackOptions } from './options'
export { returnTo } from './returnTo'
export type {
  AppTourSource,
  HomeRoutes,
  ModalRoutes,
  RouteName,
  RouteParams,
  TabRoutes,
  TourDetailRoutes,
  TourRoutes,
} from './routes'
export { ScreenBoundary } from './ScreenBoundary'
export { TabPlaceholder } from './TabPlaceholder'
export * as modalTitles from './modalTitles'
export * as tabStackTitles from './tabStackTitles'
