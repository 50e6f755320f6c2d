import { getDefaultStore } from 'jotai'
import { HasAcceptedInviteAtom } from '../../app/store/atoms/invitation'
import { crashReporting } from '../../bridges/crashReporting'
import { storedIds } from '../../utils/storage'

const { store } = storedIds('usedInvitations', 'string')

/**
 * An invitation has done its work. Its link can come again, from a phone's list of recent apps or at a reload in the
 * browser: it would sign the new resident out.
 */
export function markInvitationUsed(token: string) {
  getDefaultStore().set(HasAcceptedInviteAtom, token)
  store.update((tokens) => [...tokens, token]).catch(crashReporting.captureException)
}

export const isInvitationUsed = async (token: string) => (await store.get()).includes(token)
