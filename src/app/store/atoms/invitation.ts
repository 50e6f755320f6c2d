import { atom } from 'jotai'

/** The token of the invitation that was last accepted in this run, or answered by a returning resident. */
export const HasAcceptedInviteAtom = atom<string | undefined>(undefined)
HasAcceptedInviteAtom.debugLabel = 'HasAcceptedInviteAtom'
