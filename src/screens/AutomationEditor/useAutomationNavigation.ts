import { CommonActions, useFocusEffect, useNavigation, type NavigationState } from '@react-navigation/native'
import { useCallback } from 'react'
import type { AutomationRoutes, StackNavigation } from '../../components/navigation'
import { returnTo } from '../../utils/returnTo'

/** Leads from any page to the automation as a whole. */
export function useShowAutomation() {
  const { dispatch } = useNavigation()
  return () => dispatch(returnTo<AutomationRoutes>('Automation'))
}

/** For the page of the automation as a whole: the steps that led there are done, and going back leaves the editor. */
export function useAutomationNavigation() {
  const navigation = useNavigation<StackNavigation<AutomationRoutes>>()
  useFocusEffect(
    // The effect runs again for another function.
    useCallback(() => {
      const state = navigation.getState()
      if (state.routes.length > 1) navigation.dispatch(resetAutomationState(state))
    }, [navigation]),
  )
  return navigation
}

function resetAutomationState(state: NavigationState) {
  const routes = state.routes.filter(({ name }) => name === 'Automation')
  return CommonActions.reset(routes.length > 0 ? { ...state, routes, index: routes.length - 1 } : state)
}
