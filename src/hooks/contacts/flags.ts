/*
 * Keeps two yes-or-no facts about contacts in the phone's storage, each read and changed through
 * one shared set of keys.
 */
import { useErrorBanner } from '../../utils/banners'
import { getKeysOf, useAsyncStorageBooleanMutation, useAsyncStorageBooleanQuery } from '../../utils/storage'

const calloutDismissed = getKeysOf('contactsCalloutDismissed')

export const useContactsCalloutDismissed = () => useAsyncStorageBooleanQuery(calloutDismissed)
export function useSetContactsCalloutDismissed() {
  const { showError, withdrawError } = useErrorBanner('contacts-callout')
  return useAsyncStorageBooleanMutation(calloutDismissed, {
    // Takes away the banner of an earlier failure as soon as a new attempt starts, so that it
    // can't outlast a success.
    onMutate: () => withdrawError(),
    onError: () => void showError(),
  })
}

const granted = getKeysOf('grantedContacts')

/** Whether the resident has ever let the app read the address book. */
export const useGrantedContacts = () => useAsyncStorageBooleanQuery(granted)
export const useSetGrantedContacts = () => useAsyncStorageBooleanMutation(granted)
