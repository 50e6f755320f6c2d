import { useTheme } from '@habitra/native-ui'
import { lazyScreen } from '../../components/LateScreen'
import { createStackNavigator, getStackOptions } from '../../components/navigation'
import { NavigationHeader } from '../../components/NavigationHeader'
import { common } from '../../utils/strings'
import { Community } from './Community'

const ActivityFeedFilters = lazyScreen(() => import('../ActivityFeed'), 'ActivityFeedFilters')
const ActivityFeedTabNavigator = lazyScreen(() => import('../ActivityFeed'), 'ActivityFeedTabNavigator')

export const CommunityStackNavigator = createStackNavigator()

/** The tab of the community: its features under tabs of their own, and what opens from them inside the tab. */
export function CommunityStack() {
  const { Navigator, Screen } = CommunityStackNavigator
  const theme = useTheme()
  const { community, activity_filter, activity_feed_label } = common.localeStrings
  return (
    <Navigator initialRouteName="Community" screenOptions={getStackOptions(theme)}>
      <Screen
        name="Community"
        component={Community}
        options={{ title: community, header: (props) => <NavigationHeader {...props} /> }}
      />
      <Screen name="ActivityFeedFilters" component={ActivityFeedFilters} options={{ title: activity_filter }} />
      <Screen
        name="ActivityFeedTabNavigator"
        component={ActivityFeedTabNavigator}
        options={{ title: activity_feed_label }}
      />
    </Navigator>
  )
}
