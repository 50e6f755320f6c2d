import { CommonActions } from '@react-navigation/native'
import type { RouteName, RouteParams } from './routes'

type Target<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]]

/**
 * Goes back to a screen that lies below, also inside other navigators, and closes what lies above it: `dispatch(
 * returnTo('TabNavigator', { screen: 'SmartHomeNavigator' }))`. The screen keeps the parameters that aren't given anew. If it
 * isn't open, it opens. (`navigate` would open a second one on top.)
 */
export const returnTo = <Name extends RouteName>(...[name, params]: Target<Name>) =>
  CommonActions.navigate(name, goBackInside(params), { merge: true, pop: true })

/** Each navigator on the way takes its orders from the parameters that it is opened with. */
function goBackInside(params: object | undefined): object | undefined {
  if (!params || !('screen' in params)) return params
  const inner = 'params' in params ? (params.params as object | undefined) : undefined
  return { ...params, params: goBackInside(inner), merge: true, pop: true }
}
