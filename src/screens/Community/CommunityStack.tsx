import { useTheme } from '@habitra/native-ui'
import { lazyScreen } from '../../components/LateScreen'
import { createStackNavigator, getStackOptions, type CommunityRoutes } from '../../components/navigation'
import { NavigationHeader } from '../../components/NavigationHeader'
import { common } from '../../utils/strings'
import { Community } from './Community'

const ActivityFeedFilters = lazyScreen(() => import('../ActivityFeed'), 'ActivityFeedFilters')
const ActivityFeedTabNavigator = lazyScreen(() => import('../ActivityFeed'), 'ActivityFeedTabNavigator')

export const CommunityStackNavigator = createStackNavigator<CommunityRoutes>()

/** The tab of the community: its features under tabs of their own, and what opens from them inside the tab. */
export function CommunityStack() {
  const { Navigator, drawScreens } = CommunityStackNavigator
  const theme = useTheme()
  const { community, activity_filter, activity_feed_label } = common.localeStrings
  return (
    <Navigator initialRouteName="Community" screenOptions={getStackOptions(theme)}>
      {drawScreens({
        Community: { title: community, header: (props) => <NavigationHeader {...props} />, component: Community },
        ActivityFeedFilters: { title: activity_filter, component: ActivityFeedFilters },
        ActivityFeedTabNavigator: { title: activity_feed_label, component: ActivityFeedTabNavigator },
      })}
    </Navigator>
  )
}
