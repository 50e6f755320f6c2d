import { asyncStorageKeys, storeQueryKeys, useAsyncStorageBooleanMutation } from '../../utils/storage'

const keys = { queryKey: storeQueryKeys.detail('userAcceptedTos'), asyncStorageKey: asyncStorageKeys.userAcceptedTos }

/** Returns a function that notes on this phone that the resident has accepted the terms of service. */
export function useSetUserAcceptedTosTrue() {
  const { mutateAsync } = useAsyncStorageBooleanMutation(keys)
  return () => mutateAsync(true)
}
