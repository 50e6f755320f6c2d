import { createMaterialTopTabNavigator, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs'
import type { ParamListBase } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { ScreenBoundary } from './ScreenBoundary'
import { TabPlaceholder } from './TabPlaceholder'
import { TopTabBar } from './TopTabBar'

/** Tabs at the top of a screen. Their code may load on first use: until then the placeholder stands. */
export function createTopTabNavigator<Routes extends ParamListBase>() {
  const { Navigator, ...tabs } = createMaterialTopTabNavigator<Routes>()
  const NavigatorWithLayout: typeof Navigator = (props) => (
    <Navigator screenLayout={layOutTab} tabBar={drawTabBar} {...props} />
  )
  return { ...tabs, Navigator: NavigatorWithLayout }
}

const drawTabBar = (props: MaterialTopTabBarProps) => <TopTabBar {...props} />

const layOutTab = ({ children }: PropsWithChildren) => (
  <ScreenBoundary fallback={<TabPlaceholder />}>{children}</ScreenBoundary>
)
