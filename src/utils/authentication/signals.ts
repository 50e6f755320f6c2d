/*
 * Moves the shared auth state in jotai's default store and lets code outside React read it or wait
 * for it. A login sets AUTHENTICATED at once, while a logout only sets UNAUTHENTICATING;
 * runAuthStateStep does the work of leaving and then sets UNAUTHENTICATED. INITIALIZING and
 * UNAUTHENTICATING are transient, so waiting callers get their answer once a final state is
 * reached.
 */
import { getDefaultStore } from 'jotai'
import { AuthAtom, TimedOutAtom, type AuthState } from '../../app/store/atoms/authentication'

const store = getDefaultStore()

export const getAuthState = (): AuthState => store.get(AuthAtom)

export function signalLogin() {
  const state = getAuthState()
  if (state === 'INITIALIZING') throw new Error('Cannot call signalLogin() when state is still INITIALIZING')
  if (state === 'UNAUTHENTICATING') throw new Error('signalLogin() was called while state is still UNAUTHENTICATING')
  if (state !== 'AUTHENTICATED') store.set(AuthAtom, 'AUTHENTICATED')
}

export function signalLogout() {
  const state = getAuthState()
  if (state === 'INITIALIZING') throw new Error('Cannot call signalLogout() when state is still INITIALIZING')
  // A logout in any other state changes nothing, so calling it twice starts one sign-out.
  if (state === 'AUTHENTICATED') store.set(AuthAtom, 'UNAUTHENTICATING')
}

export const setLoggedIn = (loggedIn: boolean) => (loggedIn ? signalLogin() : signalLogout())

export const signalSessionTimeOut = () => store.set(TimedOutAtom, true)
export const signalClearSessionTimeOut = () => store.set(TimedOutAtom, false)

export const addAuthStateEventListener = (listener: (state: AuthState) => void) =>
  store.sub(AuthAtom, () => listener(getAuthState()))

export const isFinalizedAuthState = (state: AuthState): state is 'AUTHENTICATED' | 'UNAUTHENTICATED' =>
  state !== 'INITIALIZING' && state !== 'UNAUTHENTICATING'

/** Calls back once, with the first final state. The returned function cancels that. */
export function onAuthStateFinalized(callback: (state: AuthState) => void) {
  const current = getAuthState()
  if (isFinalizedAuthState(current)) {
    callback(current)
    return () => {}
  }
  const unsubscribe = addAuthStateEventListener((state) => {
    if (!isFinalizedAuthState(state)) return
    // Unsubscribing comes first, so a callback that changes the state itself isn't called a second
    // time.
    unsubscribe()
    callback(state)
  })
  return unsubscribe
}

export const getFinalizedAuthState = () => new Promise<AuthState>((resolve) => void onAuthStateFinalized(resolve))
