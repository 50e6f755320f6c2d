import { useTheme } from '@habitra/native-ui'
import { TabTheme } from '../../components/AppTheme'
import { createStackNavigator, getStackOptions, type ActivityRoutes } from '../../components/navigation'
import { NavigationHeader } from '../../components/NavigationHeader'
import { common } from '../../utils/strings'
import { ActivityFeedFilters } from './ActivityFeedFilters'
import { ActivityFeedTabNavigator } from './ActivityFeedTabNavigator'

const Stack = createStackNavigator<ActivityRoutes>()

/** The tab of what went on at home and in the community. */
export function ActivityStack() {
  const theme = useTheme()
  return (
    <TabTheme>
      <Stack.Navigator initialRouteName="ActivityFeedTabNavigator" screenOptions={getStackOptions(theme)}>
        {Stack.drawScreens({
          ActivityFeedTabNavigator: {
            title: 'Activity Feed',
            header: (props) => <NavigationHeader {...props} />,
            initialParams: { screen: 'ActivityFeed', shouldHideBack: true },
            component: ActivityFeedTabNavigator,
          },
          ActivityFeedFilters: { title: common.localeStrings.activity_filter, component: ActivityFeedFilters },
        })}
      </Stack.Navigator>
    </TabTheme>
  )
}
