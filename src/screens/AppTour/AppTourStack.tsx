/*
 * Sets up the navigator of the tour: an overview that comes first, and a page for each of six
 * sections. The overview is imported at once, the pages only on demand. Where the tour was opened
 * is handed down from the outer route to the overview, which decides by it how to look and how to
 * finish.
 */
import { Spacer, useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { lazyScreen } from '../../components/LateScreen'
import { createStackNavigator, getStackOptions, type RouteParams, type TourRoutes } from '../../components/navigation'
import { common } from '../../utils/strings'
import { Overview } from './Overview'
import { localeStrings } from './strings'

const { Navigator, drawScreens } = createStackNavigator<TourRoutes>()

/**
 * The six pages share one module, which is loaded once however many of them are opened. They are
 * made out here because a component created during a render would be a new type each time, and its
 * screen would be mounted anew.
 */
const Access = lazyScreen(() => import('./details'), 'Access')
const Community = lazyScreen(() => import('./details'), 'Community')
const Dashboard = lazyScreen(() => import('./details'), 'Dashboard')
const Help = lazyScreen(() => import('./details'), 'Help')
const Privacy = lazyScreen(() => import('./details'), 'Privacy')
const SmartHome = lazyScreen(() => import('./details'), 'SmartHome')

/** The tour of the app. The parameters of its own route say where it was opened. */
export function AppTourStack() {
  const theme = useTheme()
  // This is the route in the outer navigator. The overview has a route of its own, so it sees
  // these parameters only because they are passed on as its `initialParams`.
  const { params } = useRoute<RouteProp<RouteParams, 'OnboardingAppTour' | 'AppTour'>>()
  const { app_tour, privacy_title, help_support } = localeStrings
  const { dashboard, smart_home, access, community } = common.localeStrings
  return (
    <Navigator
      initialRouteName="OverviewTour"
      screenOptions={{ ...getStackOptions(theme), headerLeft: () => <Spacer />, headerTitleAlign: 'center' }}
    >
      {drawScreens({
        OverviewTour: { title: app_tour, headerShown: false, initialParams: params, component: Overview },
        DashboardTour: { title: dashboard, component: Dashboard },
        SmartHomeTour: { title: smart_home, component: SmartHome },
        AccessTour: { title: access, component: Access },
        CommunityTour: { title: community, component: Community },
        PrivacyTour: { title: privacy_title, component: Privacy },
        HelpTour: { title: help_support, component: Help },
      })}
    </Navigator>
  )
}
