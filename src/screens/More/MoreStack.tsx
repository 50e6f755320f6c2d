/*
 * Builds the stack behind the account button, from the menu to its settings, tours and developer
 * tools. The menu itself is imported directly, as it shows first, while the other screens are
 * imported when they are needed. MoreStack reads the theme and the params of its own route, and
 * getScreens maps each route name to its title, options and component. A new screen needs both a
 * component up here and an entry in that map.
 */
import { useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import type { ReactElement } from 'react'
import { KeptUnit } from '../../components/KeptUnit'
import { lazyScreen } from '../../components/LateScreen'
import { NavigationHeader } from '../../components/NavigationHeader'
import {
  createStackNavigator,
  getStackOptions,
  layOutScreen,
  type MoreRoutes,
  type RouteParams,
  type Screens,
  type StackOptions,
} from '../../components/navigation'
import { auth, common } from '../../utils/strings'
import type * as DebugScreens from './DebugMenu'
import { More } from './More'
import { localeStrings } from './titles'

const { Navigator, drawScreens } = createStackNavigator<MoreRoutes>()

/**
 * The import stands inside a function, so defining a screen loads nothing. The second argument is
 * the name of the export to show. All of these are made once at the top of the module, which keeps
 * each component the same between renders of the stack.
 */
const About = lazyScreen(() => import('./About'), 'About')
const AccountSettings = lazyScreen(() => import('./AccountSettings'), 'AccountSettings')
/**
 * Three screens share the module settingsScreens, and their exports end in "Screen", unlike the
 * constants here.
 */
const AppAppearance = lazyScreen(() => import('./settingsScreens'), 'AppAppearanceScreen')
const AppInfo = lazyScreen(() => import('./AppInfo/AppInfo'), 'AppInfo')
const ChangePassword = lazyScreen(() => import('./ChangePassword/ChangePassword'), 'ChangePassword')
const CommunityWifiAcceptance = lazyScreen(
  () => import('./CommunityWifi/CommunityWifiAcceptance'),
  'CommunityWifiAcceptance',
)
const CommunityWifiSettings = lazyScreen(() => import('./CommunityWifi/CommunityWifiSettings'), 'CommunityWifiSettings')
const Benefits = lazyScreen(() => import('../Marketplace'), 'Benefits')
const Marketplace = lazyScreen(() => import('../Marketplace'), 'Marketplace')
const Notifications = lazyScreen(() => import('./settingsScreens'), 'NotificationsScreen')
const Overview = lazyScreen(() => import('../AppTour'), 'Overview')
const Profile = lazyScreen(() => import('./Profile/Profile'), 'Profile')
const SignInPreferences = lazyScreen(() => import('./settingsScreens'), 'SignInPreferencesScreen')
/**
 * The module's default export, hence the name "default".
 */
const TfaStack = lazyScreen(() => import('../Tfa/TfaNavigator'), 'default')
const WidgetAppearance = lazyScreen(() => import('../WidgetAppearance'), 'WidgetAppearance')

/**
 * The names are checked against the exports of the debug menu. They come from a type import, which
 * vanishes at build time, so the debug code is not pulled in with the stack. Each screen made here
 * is also marked as one for developers.
 */
const debugScreen = (name: keyof typeof DebugScreens) =>
  lazyScreen(() => import('./DebugMenu'), name, { isForDevelopers: true })
const DebugMenu = debugScreen('DebugMenu')
const ActivityFeedIconPlayground = debugScreen('ActivityFeedIconPlayground')
const IdPlayground = debugScreen('IdPlayground')
const KeychainPlayground = debugScreen('KeychainPlayground')
const MarkdownPlayground = debugScreen('MarkdownPlayground')
const PushNotificationsPlayground = debugScreen('PushNotificationsPlayground')
const QueryCachePlayground = debugScreen('QueryCachePlayground')
const SecurityPlayground = debugScreen('SecurityPlayground')
const UiPlayground = debugScreen('UiPlayground')

/**
 * The tours are exports of one module, and their constants end in "Tour" to keep them apart from
 * other names, such as the route Dashboard of the app's own screens.
 */
const AccessTour = lazyScreen(() => import('../AppTour/details'), 'Access')
const CommunityTour = lazyScreen(() => import('../AppTour/details'), 'Community')
const DashboardTour = lazyScreen(() => import('../AppTour/details'), 'Dashboard')
const HelpTour = lazyScreen(() => import('../AppTour/details'), 'Help')
const PrivacyTour = lazyScreen(() => import('../AppTour/details'), 'Privacy')
const SmartHomeTour = lazyScreen(() => import('../AppTour/details'), 'SmartHome')

/** What belongs to a unit goes on in that one when another becomes the current unit. */
const inKeptUnit = ({ children }: { children: ReactElement }) =>
  layOutScreen({ children: <KeptUnit>{children}</KeptUnit> })

/** What opens behind the account button. */
export function MoreStack() {
  const theme = useTheme()
  // These are the params with which the whole stack was opened, not those of a screen in it. They
  // may be undefined.
  const { params } = useRoute<RouteProp<RouteParams, 'MoreNavigator'>>()
  // drawScreens is called as a function and not rendered as a component, since a navigator accepts
  // only screens, groups and fragments as its children.
  return (
    <Navigator initialRouteName="More" screenOptions={getStackOptions(theme)}>
      {drawScreens(getScreens(params))}
    </Navigator>
  )
}

/**
 * Spread into the options of the menu and the account settings. It returns an element, so
 * NavigationHeader is a component with its own hooks and not a plain call.
 */
const ownHeader: StackOptions = { header: (props) => <NavigationHeader {...props} /> }

/**
 * Called at each render of the stack, so the titles are read from the localised strings then and
 * not once when the module loads. The keys are the names that navigate takes, and they may differ
 * from the component: "Settings" shows AccountSettings and "TfaNavigator" shows TfaStack, which
 * hides the header of this stack. The params go to the overview of the tour alone, as its initial
 * ones.
 */
function getScreens(params: object | undefined): Screens<MoreRoutes, StackOptions> {
  const titles = localeStrings
  const { about, access, app_appearance, app_info, app_tour, community, dashboard, smart_home } = common.localeStrings
  return {
    More: { ...ownHeader, title: titles.account, component: More },
    Marketplace: { title: titles.marketplace, component: Marketplace },
    Benefits: { title: '', headerTitle: () => null, component: Benefits },
    Settings: { ...ownHeader, title: titles.account_settings, hideBigTitle: true, component: AccountSettings },
    Profile: { title: titles.edit_user_info, component: Profile },
    ChangePassword: { title: auth.localeStrings.change_password, component: ChangePassword },
    TfaNavigator: { headerShown: false, component: TfaStack },
    Notifications: { title: 'Notifications', component: Notifications },
    AppInfo: { title: app_info, component: AppInfo },
    SignInPreferences: { title: titles.sign_in_preferences, component: SignInPreferences },
    DebugMenu: { title: 'Debug Menu', component: DebugMenu },
    KeychainPlayground: { title: 'Keychain Playground', component: KeychainPlayground },
    UiPlayground: { title: 'UI Component Playground', component: UiPlayground },
    IdPlayground: { title: 'ID Playground', component: IdPlayground },
    PushNotificationsPlayground: { title: 'Push Notifications Playground', component: PushNotificationsPlayground },
    MarkdownPlayground: { title: 'Markdown Playground', component: MarkdownPlayground },
    ActivityFeedIconPlayground: { title: 'Activity Feed Icons', component: ActivityFeedIconPlayground },
    SecurityPlayground: { title: 'Security Playground', component: SecurityPlayground },
    QueryCachePlayground: { title: 'Query Cache Playground', component: QueryCachePlayground },
    AppAppearance: { title: app_appearance, component: AppAppearance },
    WidgetAppearance: { title: titles.thermostat_widget, component: WidgetAppearance },
    CommunityWifiAcceptance: { title: titles.community_wifi, layout: inKeptUnit, component: CommunityWifiAcceptance },
    CommunityWifiSettings: { title: titles.community_wifi, layout: inKeptUnit, component: CommunityWifiSettings },
    PrivacyTour: { title: titles.habitra_privacy, component: PrivacyTour },
    About: { title: about, component: About },
    OverviewTour: { title: app_tour, component: Overview, initialParams: params },
    DashboardTour: { title: dashboard, component: DashboardTour },
    SmartHomeTour: { title: smart_home, component: SmartHomeTour },
    AccessTour: { title: access, component: AccessTour },
    CommunityTour: { title: community, component: CommunityTour },
    HelpTour: { title: titles.help_support, component: HelpTour },
  }
}
