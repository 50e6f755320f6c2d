import { atom } from 'jotai'

export type AuthState = 'INITIALIZING' | 'AUTHENTICATED' | 'UNAUTHENTICATING' | 'UNAUTHENTICATED'

export const AuthAtom = atom<AuthState>('INITIALIZING')
AuthAtom.debugLabel = 'AuthAtom'

/** The resident was signed out without asking for it: the signed-out screens say why. */
export const TimedOutAtom = atom(false)
TimedOutAtom.debugLabel = 'TimedOutAtom'
