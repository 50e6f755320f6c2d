import { atom } from 'jotai'

export type AuthState = 'INITIALIZING' | 'AUTHENTICATED' | 'UNAUTHENTICATING' | 'UNAUTHENTICATED'

export const AuthAtom = atom<AuthState>('INITIALIZING')
AuthAtom.debugLabel = 'AuthAtom'

/** The resident was signed out without asking for it: the signed-out screens say why. */
export const TimedOutAtom = atom(false)
TimedOutAtom.debugLabel = 'TimedOutAtom'

/** The phone doesn't keep who is signed in: that ends with the app. */
export const isSignInUnkeptAtom = atom(false)
isSignInUnkeptAtom.debugLabel = 'isSignInUnkeptAtom'
