import { createStackNavigator, type RouteParams } from '../components/navigation'

export const RootStackNavigator = createStackNavigator<RouteParams>()
