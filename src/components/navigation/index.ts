export { createStackNavigator, type StackNavigation } from './createStackNavigator'
export { getStackOptions } from './getStackOptions'
export { getTabOptions } from './getTabOptions'
export type { HeaderElementProps, HeaderProps, StackOptions } from './options'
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
export { TabPlaceholder } from './TabPlaceholder'
export * as modalTitles from './modalTitles'
export * as tabStackTitles from './tabStackTitles'
