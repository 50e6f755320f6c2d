import { atom } from 'jotai'

/** Whether the server data is copied to the phone; undefined until the app's start has decided it. */
export const queryPersistenceAtom = atom<boolean | undefined>(undefined)
queryPersistenceAtom.debugLabel = 'queryPersistenceAtom'
