import { ChevronLeft, Community, Filter, SmartHome } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useNavigation, useNavigationState, useRoute, type RouteProp } from '@react-navigation/native'
import { useHeaderLeftButton, useHeaderRightButton } from '../../components/HeaderOptions'
import {
  createTopTabNavigator,
  getTabOptions,
  topTab,
  type ActivityRoutes,
  type ActivityTabRoutes,
  type StackNavigation,
} from '../../components/navigation'
import { useBrandingTheme } from '../../hooks/branding'
import { useActivityFeedTypes } from '../../hooks/persona'
import { getDefaultActivityFeedParams, type ActivityFeedParams } from '../../utils/units'
import { CommunityActivityFeed } from './CommunityActivityFeed'
import { MainActivityFeed } from './MainActivityFeed'
import { localeStrings } from './strings'

const Tabs = createTopTabNavigator<ActivityTabRoutes>()

/** The feeds that the unit has. Three stacks hold them, and the filters open in the same one. */
export function ActivityFeedTabNavigator() {
  const theme = useTheme()
  const [branding] = useBrandingTheme()
  const types = useActivityFeedTypes()
  const { shouldHideBack } = useRoute<RouteProp<ActivityRoutes, 'ActivityFeedTabNavigator'>>().params ?? {}
  useHeaderLeftButton(shouldHideBack ? null : { icon: ChevronLeft, hitSlop: 32, 'aria-label': localeStrings.back })
  useFilterButton(types.has('smart_home'))
  if (types.size === 0) return null
  return (
    <Tabs.Navigator
      screenOptions={getTabOptions({ branding, theme, options: { hideSingleTab: types.size === 1 } })}
      style={{ backgroundColor: theme.colors.pageBackground }}
    >
      {Tabs.drawScreens({
        ActivityFeed: types.has('smart_home') && {
          ...topTab('Smart Home', SmartHome),
          initialParams: getDefaultActivityFeedParams(),
          component: MainActivityFeed,
        },
        CommunityActivityFeed: types.has('community') && {
          ...topTab('Community', Community),
          component: CommunityActivityFeed,
        },
      })}
    </Tabs.Navigator>
  )
}

/** Only the feed of the devices has filters. */
function useFilterButton(hasDeviceFeed: boolean) {
  const { colors } = useTheme()
  const { navigate } = useNavigation<StackNavigation<ActivityRoutes>>()
  const { key, params } = useRoute<RouteProp<ActivityRoutes, 'ActivityFeedTabNavigator'>>()
  const shown = useNavigationState((state) => {
    const tabs = state.routes.find((route) => route.key === key)?.state
    return tabs?.routes[tabs.index ?? 0]
  })
  const feed = shown?.name ?? params?.screen ?? (hasDeviceFeed ? 'ActivityFeed' : undefined)
  const filters = (shown ?? params)?.params as ActivityFeedParams | undefined
  useHeaderRightButton(
    feed === 'ActivityFeed' && hasDeviceFeed
      ? {
          icon: Filter,
          tintColor: colors.primary,
          hitSlop: 12,
          'aria-label': localeStrings.filter,
          onPress: () => navigate('ActivityFeedFilters', filters ?? getDefaultActivityFeedParams()),
        }
      : null,
  )
}
