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

const { Navigator, drawScreens } = createStackNavigator<SceneRoutes>()

/** Makes or changes the scene that `useScene` holds. */
export function CreateSceneStack() {
  const theme = useTheme()
  const { params } = useRoute<RouteProp<RouteParams, 'CreateScene'>>()
  const { enter_scene_name, choose_scene_icon, your_devices } = localeStrings
  return (
    <Navigator initialRouteName={params?.intitialPage ?? 'SceneName'} screenOptions={getStackOptions(theme)}>
      {drawScreens({
        ScenePage: { component: ScenePage },
        SceneName: { title: enter_scene_name, component: SceneName },
        SceneIcon: { title: choose_scene_icon, component: SceneIcon },
        DeviceList: { title: your_devices, component: DeviceList },
        DeviceOutcome: { title: common.localeStrings.set_outcome, component: DeviceOutcome },
      })}
    </Navigator>
  )
}
