/*
 * Draws the stack of screens inside the first tab, beginning with the dashboard. The dashboard
 * comes with this code, while the schedules and the activity feed are loaded lazily. The options
 * shared by all screens come from the theme, and each entry adds its own title, header or way of
 * opening.
 */
import { useTheme } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import { TabTheme } from '../components/AppTheme'
import { lazyScreen } from '../components/LateScreen'
import { Logomark } from '../components/Logomark'
import { NavigationHeader } from '../components/NavigationHeader'
import { createStackNavigator, getStackOptions, layOutModal, type HomeRoutes } from '../components/navigation'
import { useAuthenticatedDeepLinks } from '../hooks/links'
import { DashboardEditButton, HomeScreen } from '../screens/Dashboard'
import { common } from '../utils/strings'

/**
 * The second argument is the name of the export to draw. This screen and the next come from the
 * same module, so its code is fetched once for both.
 */
const ActivityFeedFilters = lazyScreen(() => import('../screens/ActivityFeed'), 'ActivityFeedFilters')
const ActivityFeedTabNavigator = lazyScreen(() => import('../screens/ActivityFeed'), 'ActivityFeedTabNavigator')
/**
 * Used in this stack everywhere but on iPhones, where its entry below is `false` instead of a
 * screen.
 */
const ScheduleList = lazyScreen(() => import('../screens/ScheduleList'), 'ScheduleList')

const Stack = createStackNavigator<HomeRoutes>()

/** The first tab: the dashboard and what opens inside the tab from it. */
export function HomeStack() {
  const theme = useTheme()
  // Called in the stack and not in a screen, so it keeps running whichever of the tab's screens is
  // open.
  useAuthenticatedDeepLinks()
  return (
    <TabTheme>
      <Stack.Navigator initialRouteName="Dashboard" screenOptions={getStackOptions(theme)}>
        {Stack.drawScreens({
          Dashboard: {
            headerIcon: () => <Logomark />,
            headerRight: () => <DashboardEditButton />,
            hideBigTitle: true,
            // Takes the place of the stack's own header and is handed the same props.
            header: (props) => <NavigationHeader {...props} />,
            headerTransparent: true,
            initialParams: { frostedGlassEffect: true },
            component: HomeScreen,
          },
          // An iPhone would lay a call at the door beneath it, and there the schedules open outside of the tabs.
          ScheduleList: getPhoneSystem() !== 'ios' && {
            title: common.localeStrings.schedules,
            presentation: 'modal',
            headerShown: true,
            layout: layOutModal,
            component: ScheduleList,
          },
          ActivityFeedTabNavigator: { title: 'Activity Feed', component: ActivityFeedTabNavigator },
          ActivityFeedFilters: { title: common.localeStrings.activity_filter, component: ActivityFeedFilters },
        })}
      </Stack.Navigator>
    </TabTheme>
  )
}
