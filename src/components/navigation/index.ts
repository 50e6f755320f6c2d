export { createStackNavigator, type StackNavigation } from './createStackNavigator'
export { getStackOptions } from './getStackOptions'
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
export * as modalTitles from './modalTitles'
export * as tabStackTitles from './tabStackTitles'
