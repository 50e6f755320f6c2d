import { useTheme } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import type { ReactElement } from 'react'
import { createStackNavigator, getStackOptions, type RouteParams } from '../components/navigation'

export const RootStackNavigator = createStackNavigator<RouteParams>()

type NavigatorProps = Parameters<typeof RootStackNavigator.Navigator>[0]

/**
 * An iPhone can't move a modal from below another, and closes both: what is opened again, as by a notification, gets a
 * second screen in front.
 */
const withoutMoves: NavigatorProps['UNSTABLE_router'] = (original) => ({
  getStateForAction: (state, action, options) => {
    const next = original.getStateForAction(state, action, options)
    const front = next?.routes.at(-1)
    const isMoved = next?.routes.length === state.routes.length && front?.key !== state.routes.at(-1)?.key
    if (getPhoneSystem() !== 'ios' || !isMoved || !state.routes.some(({ key }) => key === front?.key)) return next
    return original.getStateForAction(state, { ...action, type: 'PUSH' }, { ...options, routeGetIdList: {} })
  },
})

/** The stack at the top level, whatever screens it has at the moment. */
export function RootScreens({ children }: Pick<NavigatorProps, 'children'>): ReactElement {
  const theme = useTheme()
  return (
    <RootStackNavigator.Navigator
      id="StackNavigator_Root"
      UNSTABLE_router={withoutMoves}
      screenOptions={{ ...getStackOptions(theme), headerShown: false }}
    >
      {children}
    </RootStackNavigator.Navigator>
  )
}
