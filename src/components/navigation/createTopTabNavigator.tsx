import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs'
import type { ParamListBase } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { ScreenBoundary } from './ScreenBoundary'
import { TabPlaceholder } from './TabPlaceholder'

/** Tabs at the top of a screen. Their code may load on first use: until then the placeholder stands. */
export function createTopTabNavigator<Routes extends ParamListBase>() {
  const { Navigator, ...tabs } = createMaterialTopTabNavigator<Routes>()
  const NavigatorWithLayout: typeof Navigator = (props) => <Navigator screenLayout={layOutTab} {...props} />
  return { ...tabs, Navigator: NavigatorWithLayout }
}

const layOutTab = ({ children }: PropsWithChildren) => (
  <ScreenBoundary fallback={<TabPlaceholder />}>{children}</ScreenBoundary>
)
