import { StackActions, TabActions, type NavigationAction, type NavigationState } from '@react-navigation/native'

/** A screen's own `navigation`, or that of a navigator around the screen. */
export interface Place {
  dispatch: (action: NavigationAction) => void
  getState: () => NavigationState | undefined
  getParent: () => Place | undefined
  isFocused: () => boolean
}

/** Closes a screen, also beneath others that have opened above it. A stack that holds nothing else closes as a whole. */
export function closeScreen(navigation: Place) {
  const stack = navigation.getState()
  const parent = navigation.getParent()
  if (parent && stack?.routes.length === 1) closeScreen(parent)
  else navigation.dispatch({ ...StackActions.pop(), target: stack?.key })
}

/**
 * Closes what has opened above a screen, in every stack around that screen: phones don't draw what is covered. A page above
 * with unsaved changes asks first, and stays until it has its answer.
 */
export function bringToFront(navigation: Place, child?: NavigationState) {
  const parent = navigation.getParent()
  const stack = navigation.getState()
  if (parent) bringToFront(parent, stack)
  if (stack?.type === 'tab') {
    const tab = stack.routes.find(({ state }) => state?.key === child?.key)
    if (tab && !navigation.isFocused()) navigation.dispatch({ ...TabActions.jumpTo(tab.name), target: stack.key })
    return
  }
  stack?.routes.forEach(() => {
    const isCovered = !navigation.isFocused() && (!parent || parent.isFocused())
    // With a source, `pop` would close the screen that calls. Without, the topmost screen closes.
    if (isCovered) navigation.dispatch({ ...StackActions.pop(), target: stack.key, source: undefined })
  })
}
