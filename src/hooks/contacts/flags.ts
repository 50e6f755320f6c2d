import { useErrorBanner } from '../../utils/banners'
import {
  asyncStorageKeys,
  storeQueryKeys,
  useAsyncStorageBooleanMutation,
  useAsyncStorageBooleanQuery,
} from '../../utils/storage'

const calloutDismissed = {
  queryKey: storeQueryKeys.detail('contactsCalloutDismissed'),
  asyncStorageKey: asyncStorageKeys.contactsCalloutDismissed,
}

export const useContactsCalloutDismissed = () => useAsyncStorageBooleanQuery(calloutDismissed)
export function useSetContactsCalloutDismissed() {
  const { showError, withdrawError } = useErrorBanner()
  return useAsyncStorageBooleanMutation(calloutDismissed, {
    onMutate: () => withdrawError(),
    onError: () => void showError(),
  })
}

const granted = {
  queryKey: storeQueryKeys.detail('grantedContacts'),
  asyncStorageKey: asyncStorageKeys.grantedContacts,
}

/** Whether the resident has ever let the app read the address book. */
export const useGrantedContacts = () => useAsyncStorageBooleanQuery(granted)
export const useSetGrantedContacts = () => useAsyncStorageBooleanMutation(granted)
