import { useNavigationState, useRoute } from '@react-navigation/native'

/** Whether a call at the door has opened above the caller's screen, whose own call gives way: there is one at a time. */
export function useIsBelowCall() {
  const { key } = useRoute()
  return useNavigationState(({ routes }) => {
    const own = routes.findIndex((route) => route.key === key)
    return routes.slice(own + 1).some(({ name }) => name === 'IntercomCall')
  })
}
