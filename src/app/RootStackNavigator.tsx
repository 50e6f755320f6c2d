import { useTheme } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import type { ReactElement } from 'react'
import { createStackNavigator, getStackOptions, type RouteParams } from '../components/navigation'

export const RootStackNavigator = createStackNavigator<RouteParams>()

type NavigatorProps = Parameters<typeof RootStackNavigator.Navigator>[0]

interface Routes {
  routes: readonly { key?: string }[]
}

/** The keys of pages that have closed beneath another one. */
const closedBeneath = new Set<string>()

/**
 * An iPhone can't move a modal from below another, and closes both: what is opened again, as by a notification, gets a
 * second screen in front. Nor can it close one there alone: what has been sent goes together with the page above it, such as
 * a call at the door.
 */
const forPhone: NavigatorProps['UNSTABLE_router'] = (original) => ({
  getStateForAction: (state, action, options) => {
    const next = original.getStateForAction(state, action, options)
    if (getPhoneSystem() !== 'ios' || !next) return next
    const front = next.routes.at(-1)
    const isFrontKept = front?.key === state.routes.at(-1)?.key
    if (action.type === 'POP' && isFrontKept) {
      noteClosed(state, next)
      return state
    }
    if (['POP', 'GO_BACK'].includes(action.type)) {
      const last = next.routes.findLastIndex(({ key }) => !key || !closedBeneath.has(key))
      return { ...next, index: last, routes: next.routes.slice(0, last + 1) } as typeof next
    }
    const isMoved = next.routes.length === state.routes.length && !isFrontKept
    if (!isMoved || !state.routes.some(({ key }) => key === front?.key)) return next
    return original.getStateForAction(state, { ...action, type: 'PUSH' }, { ...options, routeGetIdList: {} })
  },
  // Another home closes the pages of the last one.
  getStateForRouteNamesChange: (state, options) => {
    const next = original.getStateForRouteNamesChange(state, options)
    const isFrontKept = next.routes.at(-1)?.key === state.routes.at(-1)?.key
    if (getPhoneSystem() !== 'ios' || !isFrontKept) return next
    noteClosed(state, next)
    const routes = state.routes.filter(({ name }) => options.routeNames.includes(name))
    return { ...next, index: routes.length - 1, routes }
  },
})

function noteClosed(state: Routes, next: Routes) {
  const kept = next.routes.map(({ key }) => key)
  state.routes.forEach(({ key }) => key && !kept.includes(key) && closedBeneath.add(key))
}

/** The stack at the top level, whatever screens it has at the moment. */
export function RootScreens({ children }: Pick<NavigatorProps, 'children'>): ReactElement {
  const theme = useTheme()
  return (
    <RootStackNavigator.Navigator
      id="StackNavigator_Root"
      UNSTABLE_router={forPhone}
      screenOptions={{ ...getStackOptions(theme), headerShown: false }}
    >
      {children}
    </RootStackNavigator.Navigator>
  )
}
