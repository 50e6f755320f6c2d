import { getKeysOf, useAsyncStorageBooleanMutation } from '../../utils/storage'

const keys = getKeysOf('userAcceptedTos')

/** Returns a function that notes on this phone that the resident has accepted the terms of service. */
export function useSetUserAcceptedTosTrue() {
  const { mutateAsync } = useAsyncStorageBooleanMutation(keys)
  return () => mutateAsync(true)
}
