import { otherTabs } from '../../bridges/otherTabs'
import { restart } from '../../bridges/restart'
import { addAuthStateEventListener, getAuthState, isFinalizedAuthState } from './signals'

/**
 * Whoever signs in or out in one tab does so in all: the others start afresh, and nothing of the resident before stays
 * in them.
 */
export function followOtherTabs() {
  let previous = getAuthState()
  addAuthStateEventListener((state) => {
    // Who is signed in at the start was so before.
    if (isFinalizedAuthState(state) && previous !== 'INITIALIZING') otherTabs.tell(state)
    previous = state
  })

  otherTabs.onNews((state) => {
    const isSignedOut = ['UNAUTHENTICATING', 'UNAUTHENTICATED'].includes(getAuthState())
    if (state === 'AUTHENTICATED' || !isSignedOut) restart.request()
  })
}
