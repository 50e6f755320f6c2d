import { useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { createStackNavigator, getStackOptions, type RouteParams, type SceneRoutes } from '../../components/navigation'
import { common } from '../../utils/strings'
import { DeviceList } from './DeviceList'
import { DeviceOutcome } from './DeviceOutcome'
import { SceneIcon } from './SceneIcon'
import { SceneName } from './SceneName'
import { ScenePage } from './ScenePage'
import { localeStrings } from './strings'

const { Navigator, Screen } = createStackNavigator<SceneRoutes>()

/** Makes or changes the scene that `useScene` holds. */
export function CreateSceneStack() {
  const theme = useTheme()
  const { params } = useRoute<RouteProp<RouteParams, 'CreateScene'>>()
  const { enter_scene_name, choose_scene_icon, your_devices } = localeStrings
  return (
    <Navigator initialRouteName={params?.intitialPage ?? 'SceneName'} screenOptions={getStackOptions(theme)}>
      <Screen name="ScenePage" component={ScenePage} />
      <Screen name="SceneName" component={SceneName} options={{ title: enter_scene_name }} />
      <Screen name="SceneIcon" component={SceneIcon} options={{ title: choose_scene_icon }} />
      <Screen name="DeviceList" component={DeviceList} options={{ title: your_devices }} />
      <Screen name="DeviceOutcome" component={DeviceOutcome} options={{ title: common.localeStrings.set_outcome }} />
    </Navigator>
  )
}
