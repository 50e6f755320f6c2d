import { atom, getDefaultStore } from 'jotai'

/** Whether the platform has been asked about the signed-in resident's two-factor authentication. */
export const joinedTfaChannelAtom = atom(false)
joinedTfaChannelAtom.debugLabel = 'joinedTfaChannelAtom'

export const hasJoinedTfaChannel = () => getDefaultStore().set(joinedTfaChannelAtom, true)
export const hasLeftTfaChannel = () => getDefaultStore().set(joinedTfaChannelAtom, false)
