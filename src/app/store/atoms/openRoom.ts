import { atom } from 'jotai'
import type { ReactNode } from 'react'

/** The room of a call at the door, as phones draw it: it closes only after the screen of the call has gone. */
export const openRoomAtom = atom<ReactNode>(null)
openRoomAtom.debugLabel = 'openRoomAtom'
