/*
 * Keeps yes/no flags in the phone's key-value store and serves them to views through React Query.
 * A read goes through getStoredText, so a failed read ends in the fallback just as a missing entry
 * does. A mutation writes the flag and then invalidates its query, so the two halves meet only if
 * they are given the same queryKey and asyncStorageKey.
 */
import {
  queryOptions,
  useMutation,
  useQuery,
  useQueryClient,
  type QueryKey,
  type UseMutationOptions,
} from '@tanstack/react-query'
import { keyValueStore } from '../../bridges/keyValueStore'
import { getStoredText } from './storedText'

interface StoredBoolean {
  queryKey: QueryKey
  asyncStorageKey: string
}

/** A reader of a stored flag; whatever is neither "true" nor "false" reads as the fallback. */
export const getAsyncStorageBooleanFactory = (asyncStorageKey: string, fallback: boolean) => async () => {
  const text = await getStoredText(asyncStorageKey)
  // Only the exact lower-case words count, after trimming: " true " reads as true, "TRUE" as the
  // fallback.
  return text?.trim() === 'true' || (text?.trim() === 'false' ? false : fallback)
}

export const getAsyncStorageBooleanQuery = ({
  queryKey,
  asyncStorageKey,
  fallback = false,
}: StoredBoolean & { fallback?: boolean }) =>
  queryOptions({
    queryKey,
    queryFn: getAsyncStorageBooleanFactory(asyncStorageKey, fallback),
    networkMode: 'always',
  })

export const useAsyncStorageBooleanQuery = (flag: StoredBoolean & { fallback?: boolean }) =>
  useQuery(getAsyncStorageBooleanQuery(flag))

export function useAsyncStorageBooleanMutation(
  { queryKey, asyncStorageKey }: StoredBoolean,
  options?: UseMutationOptions<boolean, Error, boolean>,
) {
  const client = useQueryClient()
  return useMutation({
    mutationKey: ['async-storage-mutation', asyncStorageKey],
    mutationFn: async (flag) => {
      await keyValueStore.setItem(asyncStorageKey, JSON.stringify(flag))
      return flag
    },
    ...options,
    // Stands after the spread because it replaces the caller's onSuccess, which it then calls
    // itself. Invalidation is awaited first, so the caller finds the mounted flag already read
    // again.
    onSuccess: async (...results) => {
      await client.invalidateQueries({ queryKey })
      await options?.onSuccess?.(...results)
    },
  })
}
