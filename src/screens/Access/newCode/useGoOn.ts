import { useNavigation, useRoute, type NavigationAction } from '@react-navigation/native'
import type { MyAccessRoutes, StackNavigation } from '../../../components/navigation'

/**
 * For what follows an answer: nothing, once the resident has left the screen. What has opened above the whole stack
 * meanwhile, as by a notification, stays there.
 */
export function useGoOn() {
  const { dispatch, getState } = useNavigation<StackNavigation<MyAccessRoutes>>()
  const { key } = useRoute()
  return (action: NavigationAction) => {
    const stack = getState()
    if (stack.routes.at(-1)?.key === key) dispatch({ ...action, target: stack.key })
  }
}
