import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister'
import type { Query } from '@tanstack/react-query'
import {
  persistQueryClientRestore,
  persistQueryClientSave,
  type PersistQueryClientOptions,
} from '@tanstack/react-query-persist-client'
import { appState } from '../../bridges/appState'
import { settings } from '../settings'
import { asyncStorageKeys } from '../storage'
import { client, PERSISTED_FOR } from './client'
import { QueryAsyncStorage } from './QueryAsyncStorage'
import { filterClient, isWorthKeeping, readCopy } from './snapshot'

/** Restores the stored copy and keeps it up to date from then on; resolves when it has been restored. */
export async function persistClient() {
  const options = createOptions()
  await persistQueryClientRestore(options)
  copyAfterChanges(options)
  restoredAt = new Map(
    client
      .getQueryCache()
      .findAll()
      .map((query) => [query, query.state.dataUpdatedAt]),
  )
}

/** Milliseconds from a change until the copy has it. */
const COPIED_WITHIN = 1000

/**
 * The toolkit would go through the whole cache at each change, hundreds of times while the app starts, and seal the copy
 * before the screen that a tap opens has been drawn.
 */
function copyAfterChanges(options: PersistQueryClientOptions) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const copy = () => {
    clearTimeout(timer)
    timer = undefined
    persistQueryClientSave(options).catch(() => undefined) // The store has reported it.
  }
  client.getQueryCache().subscribe(({ type }) => {
    if (type === 'added' || type === 'removed' || type === 'updated') timer ??= setTimeout(copy, COPIED_WITHIN)
  })
  // A phone may end the app there without a word.
  appState.onChange((status) => {
    if (status === 'background' && timer) copy()
  })
}

const createOptions = (): PersistQueryClientOptions => ({
  queryClient: client,
  persister: createAsyncStoragePersister({
    storage: QueryAsyncStorage,
    key: asyncStorageKeys.QUERY_OFFLINE_CACHE,
    // The pause between copies is kept above: a second one would outlast a phone that is put away.
    throttleTime: 0,
    serialize: (copy) => JSON.stringify(filterClient(copy)),
    deserialize: readCopy,
  }),
  maxAge: PERSISTED_FOR,
  // Another build may expect the records in another shape.
  buster: [settings.appVersion, settings.buildNumber, settings.webBuild].join(' '),
  dehydrateOptions: {
    shouldDehydrateQuery: isWorthKeeping,
    // Their variables can hold passwords.
    shouldDehydrateMutation: () => false,
  },
})

/** The queries that the stored copy has filled, with the time from which their data was. */
let restoredAt = new Map<Query, number>()

/**
 * For views that can't be drawn: with a record of the copy that is at fault they can without. What has been read since
 * stays. False where nothing of the copy is left.
 */
export function forgetCopy() {
  const isFromCopy = (query: Query) =>
    query.state.data !== undefined && restoredAt.get(query) === query.state.dataUpdatedAt
  const held = client.getQueryCache().findAll({ predicate: isFromCopy })
  restoredAt = new Map()
  void client.resetQueries({ predicate: (query) => held.includes(query) })
  return held.length > 0
}
