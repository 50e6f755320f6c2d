import { atom } from 'jotai'

/** Whether a socket was asked for since the last one was given up. */
export const socketInitAtom = atom(false)
socketInitAtom.debugLabel = 'socketInitAtom'

/** Whether the platform's pushes arrive at the moment: without them the screens have to ask. */
export const socketConnectedAtom = atom(false)
socketConnectedAtom.debugLabel = 'socketConnectedAtom'
