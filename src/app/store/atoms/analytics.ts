import { atom } from 'jotai'

/** Organisation of the current unit, sent along with every analytics event. */
export const orgIdAtom = atom<string | undefined>(undefined)
orgIdAtom.debugLabel = 'orgIdAtom'

/** Group (property) of the current unit, sent along with every analytics event. */
export const groupIdAtom = atom<string | undefined>(undefined)
groupIdAtom.debugLabel = 'groupIdAtom'
