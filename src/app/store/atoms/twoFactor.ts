import { atom, getDefaultStore } from 'jotai'

/** Whether the platform has been asked about the signed-in resident's two-factor authentication. */
export const joinedTfaChannelAtom = atom(false)
joinedTfaChannelAtom.debugLabel = 'joinedTfaChannelAtom'

export const hasJoinedTfaChannel = () => getDefaultStore().set(joinedTfaChannelAtom, true)
export const hasLeftTfaChannel = () => getDefaultStore().set(joinedTfaChannelAtom, false)

/** What the platform proposes for the next enrolment; empty until it has. Like the codes it is never stored. */
export const tfaSecretAtom = atom('')
tfaSecretAtom.debugLabel = 'tfaSecretAtom'

/** Of the last enrolment. They are shown once: `areSeen` tells that the resident has left them. */
export const tfaRecoveryCodesAtom = atom<{ codes: string[]; areSeen: boolean }>({ codes: [], areSeen: true })
tfaRecoveryCodesAtom.debugLabel = 'tfaRecoveryCodesAtom'

export const areCodesWaiting = () => !getDefaultStore().get(tfaRecoveryCodesAtom).areSeen
