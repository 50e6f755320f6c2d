import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister'
import { persistQueryClient } from '@tanstack/react-query-persist-client'
import { settings } from '../settings'
import { asyncStorageKeys } from '../storage'
import { client, PERSISTED_FOR } from './client'
import { QueryAsyncStorage } from './QueryAsyncStorage'
import { filterClient, isWorthKeeping } from './snapshot'

/** Restores the stored copy and keeps it up to date from then on; resolves when it has been restored. */
export function persistClient() {
  const [, restored] = persistQueryClient({
    queryClient: client,
    persister: createAsyncStoragePersister({
      storage: QueryAsyncStorage,
      key: asyncStorageKeys.QUERY_OFFLINE_CACHE,
      serialize: (copy) => JSON.stringify(filterClient(copy)),
    }),
    maxAge: PERSISTED_FOR,
    buster: settings.appVersion,
    dehydrateOptions: {
      shouldDehydrateQuery: isWorthKeeping,
      // Their variables can hold passwords.
      shouldDehydrateMutation: () => false,
    },
  })
  return restored
}
