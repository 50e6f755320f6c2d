import { createBottomTabNavigator, type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs'
import {
  CommonActions,
  useFocusEffect,
  useIsFocused,
  useNavigation,
  useRoute,
  type NavigationState,
} from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import {
  Activity,
  useCallback,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ComponentType,
  type PropsWithChildren,
} from 'react'
import { Platform, View } from 'react-native'
import { lazyScreen } from '../components/LateScreen'
import { ScreenBoundary, screensOf, TabPlaceholder, type TabRoutes } from '../components/navigation'
import {
  BottomTabBar,
  CommunityIcon,
  GridIcon,
  KeyIcon,
  SmartHomeIcon,
  TimerIcon,
  type TabIconProps,
} from '../components/TabBar'
import { UnreadDot } from '../components/UnreadDot'
import {
  useActivityFeedTypes,
  useHasAnyAccess,
  useHasAnyDevice,
  useHasRing,
  useIsPersonaLoaded,
  useUnitHasHub,
} from '../hooks/persona'
import { hasUnreadResidentNotificationsQueryKey } from '../hooks/residentNotifications'
import { useCommunityUnreadIndicatorQuery } from '../hooks/useCommunityUnreadIndicatorQuery'
import { useOnAppToForeground } from '../hooks/useOnAppToForeground'
import { useTabNavigatorData } from '../hooks/useTabNavigatorData'
import { useTimedOut } from '../hooks/useTimedOut'
import { useCurrentUnitListType } from '../hooks/units'
import { useBriefBanner } from '../utils/banners'
import { customTraceClearAll } from '../utils/customTraces'
import { openHome } from '../utils/queryClient'
import { useSocketInit } from '../utils/socket'
import { a11y, common } from '../utils/strings'
import { useUnitId } from '../utils/units'
import { TermsOfServiceDialog } from '../screens/TermsOfService'
import { HomeStack } from './HomeStack'
import { PersonaLoadingScreen } from './PersonaLoadingScreen'
import { localeStrings } from './strings'
import { usePushNotifications } from './usePushNotifications'

const Tab = createBottomTabNavigator<TabRoutes>()
const drawTabs = screensOf<TabRoutes, BottomTabNavigationOptions>(Tab.Screen)

// Loaded with the tabs, so that a question can be asked even when the network is gone.
import('../components/DialogQueue/QuestionDialog').catch(() => undefined) // Then it loads on first use.

const near = { isOneTapAway: true }
const SmartHomeStack = lazyScreen(() => import('../screens/SmartHome'), 'default', near)
const AccessStack = lazyScreen(() => import('../screens/Access'), 'AccessStack', near)
const CommunityStack = lazyScreen(() => import('../screens/Community/CommunityStack'), 'CommunityStack', near)
const ActivityStack = lazyScreen(() => import('../screens/ActivityFeed'), 'ActivityStack', near)

/** The tabs of a signed-in resident. Switching to another unit mounts them anew. */
export function TabNavigator() {
  const unitId = useUnitId()
  const isPersonaLoaded = useIsPersonaLoaded()
  useFreshTabs(unitId)
  useOtherHomeTold(unitId)
  // While a newly chosen unit is loading, only the tabs give way: a form that is open above them stays.
  return isPersonaLoaded ? <TabNavigatorComponent key={unitId} /> : <PersonaLoadingScreen />
}

/** Milliseconds for which the success banner of a form that has just closed stays. */
const FORM_BANNER_DURATION = 2000

/**
 * A notification can switch the app to another unit while a screen covers the tabs. Back at the tabs, a banner names the new
 * home: its dashboard looks much like the previous home's, but "Unlock" opens another door.
 */
function useOtherHomeTold(unitId: number | undefined) {
  const isInFront = useIsFocused()
  const name = useCurrentUnitListType()?.marketing_name
  const show = useBriefBanner()
  const left = useRef(unitId)
  const leave = useEffectEvent(() => {
    left.current = unitId
  })
  const tell = useEffectEvent(() => {
    if (!name || left.current === unitId) return
    show({ color: 'info', text: localeStrings.formatString(localeStrings.other_home, name), duration: 5000 })
  })
  useEffect(() => {
    if (!isInFront) return
    let isTold = false
    const timer = setTimeout(() => {
      isTold = true
      tell()
    }, FORM_BANNER_DURATION)
    return () => {
      clearTimeout(timer)
      if (isTold) leave()
    }
  }, [isInFront])
}

/**
 * The toolkit would open the new unit's tabs at the screen where the previous unit's tabs were left, such as the schedules of
 * a device that the new unit doesn't have.
 */
function useFreshTabs(unitId: number | undefined) {
  const { key } = useRoute()
  const { dispatch } = useNavigation()
  const shown = useRef(unitId)
  // Runs after the effects of the new tabs, which store the state that they have taken over from the previous tabs.
  useEffect(() => {
    if (shown.current === unitId) return
    shown.current = unitId
    dispatch((state) => withoutHistory(state, key))
  }, [unitId, key, dispatch])
}

const withoutHistory = (state: NavigationState, tabs: string) =>
  CommonActions.reset({
    ...state,
    routes: state.routes.map((route) => (route.key === tabs ? { key: tabs, name: route.name } : route)),
  })

function TabNavigatorComponent() {
  const { sabbathMode } = useTabNavigatorData()
  const tabs = useTabs()
  const { data: hasNews } = useCommunityUnreadIndicatorQuery()
  const readDotsAgain = useReadDotsAgain()
  useSabbathModeOnFocus(sabbathMode)
  useEffect(openHome, [])
  usePushNotifications()
  useSocketInit()

  // Time in the background would distort every measurement.
  useOnAppToForeground(customTraceClearAll)

  return (
    <>
      <Tab.Navigator
        initialRouteName="HomeNavigator"
        screenOptions={({ navigation, route }) => ({
          headerShown: false,
          // A phone can't hide a tab that is already frozen: a tab that is left as soon as it has opened would stay on the
          // screen for good.
          freezeOnBlur: false,
          sceneStyle: isCurrent(navigation.getState(), route) ? undefined : outOfSight,
        })}
        screenListeners={{ focus: readDotsAgain }}
        screenLayout={({ children, navigation, route }) => (
          <UntilOpened isOpen={isCurrent(navigation.getState(), route)}>
            <ScreenBoundary fallback={<LateTab />}>{children}</ScreenBoundary>
          </UntilOpened>
        )}
        tabBar={(props) => <BottomTabBar {...props} />}
      >
        {drawTabs({
          HomeNavigator: { ...tab(common.localeStrings.dashboard, GridIcon), component: HomeStack },
          SmartHomeNavigator: tabs.smartHome && {
            ...tab(common.localeStrings.smart_home, SmartHomeIcon),
            component: SmartHomeStack,
          },
          AccessNavigator: tabs.access && { ...tab(common.localeStrings.access, KeyIcon), component: AccessStack },
          CommunityNavigator: {
            ...tab(common.localeStrings.community, CommunityTabBarIcon),
            tabBarBadge: hasNews ? a11y.localeStrings.unread_a11y_label : undefined,
            component: CommunityStack,
          },
          ActivityNavigator: tabs.activity && {
            ...tab(common.localeStrings.activity, TimerIcon),
            component: ActivityStack,
          },
        })}
      </Tab.Navigator>
      <TermsOfServiceDialog />
    </>
  )
}

/** Empty for half a second: mostly the tab's code has loaded by then, and the placeholder would only flash. */
const LateTab = () => useTimedOut(true, 500) && <TabPlaceholder />

interface UntilOpenedProps {
  isOpen: boolean
}

/** A tab that is drawn ahead does nothing before it is opened: it reads nothing and listens to nothing. */
function UntilOpened({ isOpen, children }: PropsWithChildren<UntilOpenedProps>) {
  const [wasOpen, setWasOpen] = useState(isOpen)
  if (isOpen && !wasOpen) setWasOpen(true)
  return <Activity mode={isOpen || wasOpen ? 'visible' : 'hidden'}>{children}</Activity>
}

const isCurrent = ({ index, routes }: NavigationState<TabRoutes>, { key }: { key: string }) =>
  routes[index]?.key === key

/**
 * Phones detach the tabs that don't show. In the browser those tabs lie behind the current tab: `visibility` keeps the keyboard
 * out of them, and `contentVisibility` spares the browser their styling, which would hold up each tap on a tab.
 */
const outOfSight: object = Platform.select({
  web: { visibility: 'hidden', contentVisibility: 'hidden' },
  default: {},
})

const tab = (tabBarLabel: string, Icon: ComponentType<TabIconProps>) => ({
  tabBarLabel,
  tabBarIcon: (props: Pick<TabIconProps, 'focused' | 'color' | 'size'>) => <Icon {...props} />,
})

/** Shows a dot while there is unread news from the community or about a service request. */
function CommunityTabBarIcon(props: TabIconProps) {
  const { data: hasUnread } = useCommunityUnreadIndicatorQuery()
  return (
    <View>
      {hasUnread && <UnreadDot style={{ zIndex: 1 }} />}
      <CommunityIcon {...props} />
    </View>
  )
}

/**
 * Returns a function that reads the unread dots of the bell and of the community again. Needed whenever a tab comes to the
 * front, since the tab's own screen refreshes only its own records.
 */
function useReadDotsAgain() {
  const client = useQueryClient()
  const queryKey = hasUnreadResidentNotificationsQueryKey({})
  return () => void client.refetchQueries({ queryKey, type: 'active', stale: true }, { cancelRefetch: false })
}

/** The tabs that depend on what the unit has. */
function useTabs() {
  const hasCameras = useHasRing()
  const hasDevices = useHasAnyDevice()
  const hasHub = useUnitHasHub()
  return {
    smartHome: hasCameras || hasDevices || hasHub,
    access: useHasAnyAccess(),
    activity: useActivityFeedTypes().size > 0,
  }
}

/** While Sabbath mode is on, every return to the tabs leads to its screen. */
function useSabbathModeOnFocus(isOn: boolean | undefined) {
  const { navigate } = useNavigation()
  // `useFocusEffect` runs again for every new function.
  const open = useCallback(() => {
    if (isOn) navigate('SabbathMode')
  }, [isOn, navigate])
  useFocusEffect(open)
}
