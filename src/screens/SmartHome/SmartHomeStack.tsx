import { useTheme } from '@habitra/native-ui'
import { createStackNavigator, getStackOptions, type SmartHomeRoutes } from '../../components/navigation'
import { NavigationHeader } from '../../components/NavigationHeader'
import { common } from '../../utils/strings'
import { SmartHomeTabs } from './SmartHomeTabs'

export const SmartHomeStackNavigator = createStackNavigator<SmartHomeRoutes>()

/** The tab of the smart home: its devices, scenes and hub. */
export default function SmartHomeStack() {
  const { Navigator, drawScreens } = SmartHomeStackNavigator
  const theme = useTheme()
  return (
    <Navigator screenOptions={getStackOptions(theme)}>
      {drawScreens({
        SmartHome: {
          title: common.localeStrings.smart_home,
          header: (props) => <NavigationHeader {...props} />,
          component: SmartHomeTabs,
        },
      })}
    </Navigator>
  )
}
