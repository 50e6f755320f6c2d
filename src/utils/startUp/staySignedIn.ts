import { setQueryPersistence } from '../queryClient'
import {
  asyncStorageKeys,
  storeQueryKeys,
  useAsyncStorageBooleanMutation,
  useAsyncStorageBooleanQuery,
} from '../storage'

const keys = { queryKey: storeQueryKeys.detail('staySignedIn'), asyncStorageKey: asyncStorageKeys.staySignedIn }

export const useStaySignedIn = () => useAsyncStorageBooleanQuery(keys)

/** A resident who doesn't stay signed in leaves no copy of the home's data on the phone either. */
export const useSetStaySignedIn = () => useAsyncStorageBooleanMutation(keys, { onSuccess: setQueryPersistence })
