import { setQueryPersistence } from '../queryClient'
import { getKeysOf, useAsyncStorageBooleanMutation, useAsyncStorageBooleanQuery } from '../storage'

const keys = getKeysOf('staySignedIn')

export const useStaySignedIn = () => useAsyncStorageBooleanQuery(keys)

/** A resident who doesn't stay signed in leaves no copy of the home's data on the phone either. */
export const useSetStaySignedIn = () => useAsyncStorageBooleanMutation(keys, { onSuccess: setQueryPersistence })
