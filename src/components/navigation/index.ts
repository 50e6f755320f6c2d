export { createStackNavigator, type StackNavigation } from './createStackNavigator'
export type { HeaderElementProps, HeaderProps, StackOptions } from './options'
export type { RouteName, RouteParams } from './routes'
