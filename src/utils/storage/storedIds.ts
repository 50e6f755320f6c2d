import { concurrentAsyncStorage } from './concurrentAsyncStorage'
import { asyncStorageKeys } from './keys'
import { useChangeStored, useStored, type Stored } from './stored'

interface IdTypes {
  string: string
  number: number
}

/** A stored list of ids, such as those of the banners that the resident has dismissed. */
export const storedIds = <Type extends keyof IdTypes>(
  name: keyof typeof asyncStorageKeys,
  type: Type,
): Stored<IdTypes[Type][]> => ({
  name,
  store: concurrentAsyncStorage<IdTypes[Type][]>({
    key: asyncStorageKeys[name],
    schema: async () => (await import('./idsSchema')).createIdsSchema<IdTypes[Type]>(type),
    default: [],
  }),
})

export const useStoredIds = <Id>(ids: Stored<Id[]>) => useStored(ids)

/** Takes the new list, or a function that makes it from the stored one. */
export function useSetStoredIds<Id>(stored: Stored<Id[]>) {
  const { mutate, mutateAsync } = useChangeStored(stored)
  const toChange = (ids: Id[] | ((stored: Id[]) => Id[])) => (old: Id[]) => [
    ...new Set(typeof ids === 'function' ? ids(old) : ids),
  ]
  return {
    mutate: (ids: Parameters<typeof toChange>[0]) => mutate(toChange(ids)),
    mutateAsync: (ids: Parameters<typeof toChange>[0]) => mutateAsync(toChange(ids)),
  }
}
