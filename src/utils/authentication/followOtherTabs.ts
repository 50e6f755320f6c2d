import { otherTabs } from '../../bridges/otherTabs'
import { restart } from '../../bridges/restart'
import { addAuthStateEventListener, getAuthState, isFinalizedAuthState } from './signals'

/**
 * Signing in or out in one tab does so in all: the others restart, so that nothing of the previous resident is left in
 * them.
 */
export function followOtherTabs() {
  let previous = getAuthState()
  addAuthStateEventListener((state) => {
    // The state found at the start is no news to the others.
    if (isFinalizedAuthState(state) && previous !== 'INITIALIZING') otherTabs.tell(state)
    previous = state
  })

  otherTabs.onNews((state) => {
    const isSignedOut = ['UNAUTHENTICATING', 'UNAUTHENTICATED'].includes(getAuthState())
    if (state === 'AUTHENTICATED' || !isSignedOut) restart.request()
  })
}
