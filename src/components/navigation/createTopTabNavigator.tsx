import { ScreenInFront, useWebEvent } from '@habitra/hooks'
import type { IconComponent } from '@habitra/icons'
import { HoldPages } from '@habitra/native-ui'
import { outOfReach } from '@habitra/utils'
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
  type MaterialTopTabNavigationProp,
} from '@react-navigation/material-top-tabs'
import { useIsFocused, useNavigation, type ParamListBase } from '@react-navigation/native'
import { useRef, type PropsWithChildren } from 'react'
import { Platform, View } from 'react-native'
import { screensOf } from './drawScreens'
import { FreshRecords } from './FreshRecords'
import { ScreenBoundary } from './ScreenBoundary'
import { TabPlaceholder } from './TabPlaceholder'
import { TopTabBar } from './TopTabBar'

/** Tabs at the top of a screen. Their code may load on first use: until then the placeholder stands. */
export function createTopTabNavigator<Routes extends ParamListBase>() {
  const { Navigator, ...tabs } = createMaterialTopTabNavigator<Routes>()
  const NavigatorWithLayout: typeof Navigator = ({ style, ...props }) => (
    // By itself a browser's tab view takes the focus from the field of a screen that has just covered it.
    <Navigator screenLayout={layOutTab} tabBar={drawTabBar} keyboardDismissMode="on-drag" style={unmoved} {...props} />
  )
  const drawScreens = screensOf<Routes, MaterialTopTabNavigationOptions>(tabs.Screen)
  return { ...tabs, Navigator: NavigatorWithLayout, drawScreens }
}

/**
 * Where a browser brings something into view, it would move the pages sideways, too, and leave them between two tabs. A page
 * that still slides in lets the finger through to them, hence the touch rule of `GlobalStyles` here, too.
 */
const unmoved: object = Platform.select({ web: { overflow: 'clip', touchAction: 'pan-y pinch-zoom' }, default: {} })

/** The options of one tab. */
export const topTab = (title: string, Icon: IconComponent): MaterialTopTabNavigationOptions => ({
  title,
  tabBarIcon: ({ color }) => <Icon size={24} color={color} />,
})

const drawTabBar = (props: MaterialTopTabBarProps) => <TopTabBar {...props} />

const layOutTab = ({ children }: PropsWithChildren) => (
  <TabFrame>
    <FreshRecords>
      <ScreenBoundary fallback={<TabPlaceholder />}>{children}</ScreenBoundary>
    </FreshRecords>
  </TabFrame>
)

/** The other tabs stay drawn beside the one that shows: the keyboard must not come to an "Unlock" that nobody sees. */
function TabFrame({ children }: PropsWithChildren) {
  const isShown = useIsFocused()
  const { setOptions } = useNavigation<MaterialTopTabNavigationProp<ParamListBase>>()
  const hold = () => {
    setOptions({ swipeEnabled: false })
    return () => setOptions({ swipeEnabled: true })
  }
  const ref = useRef<View>(null)
  const keepFromPages = (event: TouchEvent) => {
    if (event.target instanceof Element && event.target.closest('[data-swipe="list"]')) event.stopPropagation()
  }
  // The pages would turn while a list in them scrolls to the side. Were the listener not passive, the browser would wait for
  // the app before it scrolls anything in them.
  useWebEvent(ref, 'touchmove', keepFromPages, { passive: true })
  return (
    <View ref={ref} {...turnedBySwipes} {...(isShown ? undefined : outOfReach)} style={{ flex: 1 }}>
      {/* An iPhone would turn to the next tab below a finger that moves a slider. */}
      <HoldPages value={Platform.OS === 'ios' ? hold : undefined}>
        <ScreenInFront value={isShown}>{children}</ScreenInFront>
      </HoldPages>
    </View>
  )
}

/** For `GlobalStyles`: keeps a browser from scrolling by a swipe that turns the page. */
const turnedBySwipes: object = { dataSet: { swipe: 'pages' } }
