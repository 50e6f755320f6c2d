import { useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { Coming } from '../../components/Coming'
import {
  createStackNavigator,
  getStackOptions,
  tabStackTitles,
  type MyAccessRoutes,
  type RouteParams,
} from '../../components/navigation'
import { Code } from './Code'
import { StandardHeaderWithOfflineBanner } from './StandardHeaderWithOfflineBanner'

export const MyAccessStackNavigator = createStackNavigator<MyAccessRoutes>()

/** What one person or courier opens the doors with, and all that changes it. */
export function MyAccessStack() {
  const { Navigator, Screen } = MyAccessStackNavigator
  const { params } = useRoute<RouteProp<RouteParams, 'MyAccess'>>()
  const { edit_guest, get_new_code } = tabStackTitles.localeStrings
  return (
    <Navigator id="StackNavigator_MyAccess" initialRouteName="Code" screenOptions={getStackOptions(useTheme())}>
      <Screen
        name="Code"
        component={Code}
        initialParams={params}
        options={{ header: (props) => <StandardHeaderWithOfflineBanner {...props} /> }}
      />
      <Screen name="EditAccess" component={Coming} options={{ title: edit_guest }} />
      <Screen name="NewCode" component={Coming} options={{ title: get_new_code }} />
    </Navigator>
  )
}
