import { useTheme } from '@habitra/native-ui'
import type { ReactElement } from 'react'
import { createStackNavigator, getStackOptions, type RouteParams } from '../components/navigation'

export const RootStackNavigator = createStackNavigator<RouteParams>()

type NavigatorProps = Parameters<typeof RootStackNavigator.Navigator>[0]

/** The stack at the top level, whatever screens it has at the moment. */
export function RootScreens({ children }: Pick<NavigatorProps, 'children'>): ReactElement {
  const theme = useTheme()
  return (
    <RootStackNavigator.Navigator
      id="StackNavigator_Root"
      screenOptions={{ ...getStackOptions(theme), headerShown: false }}
    >
      {children}
    </RootStackNavigator.Navigator>
  )
}
