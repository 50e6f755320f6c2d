import { useTheme } from '@habitra/native-ui'
import { createStackNavigator, getStackOptions, type AccessRoutes } from '../../components/navigation'
import { NavigationHeader } from '../../components/NavigationHeader'
import { common } from '../../utils/strings'
import { Access } from './Access'

export const AccessStackNavigator = createStackNavigator<AccessRoutes>()

/** The tab that tells who can open the doors. */
export function AccessStack() {
  const { Navigator, drawScreens } = AccessStackNavigator
  return (
    <Navigator initialRouteName="Access" screenOptions={getStackOptions(useTheme())}>
      {drawScreens({
        Access: {
          title: common.localeStrings.access,
          hideBigTitle: true,
          header: (props) => <NavigationHeader {...props} />,
          component: Access,
        },
      })}
    </Navigator>
  )
}
