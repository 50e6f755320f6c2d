import { CommonActions, type ParamListBase } from '@react-navigation/native'

/** The routes that open from everywhere. */
type RouteParams = Pick<ReactNavigation.RootParamList, keyof ReactNavigation.RootParamList>

type Target<Routes extends ParamListBase> = {
  [Name in keyof Routes & string]: undefined extends Routes[Name]
    ? [name: Name, params?: Routes[Name]]
    : [name: Name, params: Routes[Name]]
}[keyof Routes & string]

/**
 * Goes back to a screen that lies below, also inside other navigators, and closes what lies above it:
 * `dispatch(returnTo('TabNavigator', { screen: 'SmartHomeNavigator' }))`. The screen keeps the parameters that aren't
 * given anew. If it isn't open, it opens. (`navigate` would open a second one on top.)
 *
 * To a neighbour in the caller's own stack: `returnTo<ActivityRoutes>('ActivityFeedTabNavigator')`.
 */
export const returnTo = <Routes extends ParamListBase = RouteParams>(...[name, params]: Target<NoInfer<Routes>>) =>
  CommonActions.navigate(name, goBackInside(params), { merge: true, pop: true })

/** Each navigator on the way takes its orders from the parameters that it is opened with. */
function goBackInside(params: object | undefined): object | undefined {
  if (!params || !('screen' in params)) return params
  const inner = 'params' in params ? (params.params as object | undefined) : undefined
  return { ...params, params: goBackInside(inner), merge: true, pop: true }
}
