import { useTheme } from '@habitra/native-ui'
import { Coming } from '../../components/Coming'
import { createStackNavigator, getStackOptions } from '../../components/navigation'
import { NavigationHeader } from '../../components/NavigationHeader'
import { common } from '../../utils/strings'
import { Community } from './Community'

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
      <Screen name="ActivityFeedFilters" component={Coming} options={{ title: activity_filter }} />
      <Screen name="ActivityFeedTabNavigator" component={Coming} options={{ title: activity_feed_label }} />
    </Navigator>
  )
}
