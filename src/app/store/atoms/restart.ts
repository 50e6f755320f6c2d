import { atom } from 'jotai'

/** Whether the app is about to restart, and closes what is open. */
export const restartingAtom = atom(false)
restartingAtom.debugLabel = 'restartingAtom'
