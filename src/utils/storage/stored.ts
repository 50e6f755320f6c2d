import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { setRecord } from '../queryClient/setRecord'
import type { Change, ConcurrentStore } from './concurrentAsyncStorage'
import { storeQueryKeys, type asyncStorageKeys } from './keys'

/** What the phone keeps under a name, for all views that show it. */
export interface Stored<Value> {
  name: keyof typeof asyncStorageKeys
  store: ConcurrentStore<Value>
}

export const useStored = <Value>({ name, store }: Stored<Value>) =>
  useQuery({
    queryKey: storeQueryKeys.detail(name),
    queryFn: store.get,
    staleTime: Infinity,
    refetchOnMount: 'always',
    networkMode: 'always',
  })

/** Every view shows a change at once, and what is stored should the phone refuse it. */
export function useChangeStored<Value>({ name, store }: Stored<Value>) {
  const client = useQueryClient()
  const queryKey = storeQueryKeys.detail(name)
  return useMutation({
    mutationFn: (change: Change<Value>) => store.update(change),
    networkMode: 'always',
    onMutate: (change) =>
      setRecord<Value>(client, queryKey, (shown) => (shown === undefined ? undefined : change(shown))),
    onError: (error) => console.warn(`Error writing to ${name} storage: ${error}`),
    onSettled: () => client.invalidateQueries({ queryKey }),
  })
}
