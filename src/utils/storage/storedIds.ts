import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { concurrentAsyncStorage, type ConcurrentStore } from './concurrentAsyncStorage'
import { asyncStorageKeys, storeQueryKeys } from './keys'

/** A stored list of ids, such as those of the banners that the resident has dismissed. */
interface StoredIds<Id> {
  name: keyof typeof asyncStorageKeys
  store: ConcurrentStore<Id[]>
}

interface IdTypes {
  string: string
  number: number
}

export const storedIds = <Type extends keyof IdTypes>(
  name: keyof typeof asyncStorageKeys,
  type: Type,
): StoredIds<IdTypes[Type]> => ({
  name,
  store: concurrentAsyncStorage<IdTypes[Type][]>({
    key: asyncStorageKeys[name],
    schema: async () => (await import('./idsSchema')).createIdsSchema<IdTypes[Type]>(type),
    default: [],
  }),
})

export const useStoredIds = <Id>({ name, store }: StoredIds<Id>) =>
  useQuery({
    queryKey: storeQueryKeys.detail(name),
    queryFn: store.get,
    staleTime: Infinity,
    refetchOnMount: 'always',
    networkMode: 'always',
  })

/** Takes the new list, or a function that makes it from the stored one. */
export function useSetStoredIds<Id>({ name, store }: StoredIds<Id>) {
  const client = useQueryClient()
  return useMutation({
    mutationFn: (ids: Id[] | ((stored: Id[]) => Id[])) =>
      store.update((stored) => [...new Set(typeof ids === 'function' ? ids(stored) : ids)]),
    onError: (error) => console.warn(`Error writing to ${name} storage: ${error}`),
    onSettled: () => client.invalidateQueries({ queryKey: storeQueryKeys.detail(name) }),
  })
}
