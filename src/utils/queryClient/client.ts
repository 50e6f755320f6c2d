import { reactQueryConfig } from '@habitra/hooks'
import { afterInteractions } from '@habitra/utils'
import { QueryClient, type DefaultOptions, type Query, type QueryPersister } from '@tanstack/react-query'
import { getStaleTime, isKeptOnPhone, noteNews } from './freshness'
import { inTurn, type Group } from './inTurn'
import { getRetryDelay, shouldRetry } from './retries'

export const PERSISTED_FOR = 48 * 60 * 60 * 1000
const UNPERSISTED_FOR = 5 * 60 * 1000

/** For queries that are read before all others, such as whether the door is locked. */
export const urgent = { meta: { isUrgent: true } }

function getGroup({ meta, queryKey, state }: Query): Group {
  if (meta?.isUrgent) return 'urgent'
  const hasFailed = state.fetchFailureCount > 0 || state.errorUpdatedAt > state.dataUpdatedAt
  return hasFailed ? 'failed' : String(queryKey[0])
}

const readInTurn: QueryPersister = (read, context, query) =>
  isKeptOnPhone(query) ? read(context) : inTurn(getGroup(query), () => read(context))

const optionsKeeping = (gcTime: number): DefaultOptions => ({
  queries: {
    ...reactQueryConfig.defaultOptions.queries,
    staleTime: getStaleTime,
    gcTime,
    retry: shouldRetry,
    retryDelay: getRetryDelay,
    networkMode: 'online',
    // The library hands every read to its `persister`. This function stores nothing, but lets the reads take turns.
    persister: readInTurn,
  },
  mutations: { networkMode: 'always' },
})

class AppClient extends QueryClient {
  /** When the resident returns to the app, the library reads nothing again before this resolves: no save may hold that up. */
  override async resumePausedMutations() {
    void super.resumePausedMutations()
  }
}

export const client = new AppClient({ defaultOptions: optionsKeeping(PERSISTED_FOR) })

export const persistQueries = () => client.setDefaultOptions(optionsKeeping(PERSISTED_FOR))
export const unpersistQueries = () => client.setDefaultOptions(optionsKeeping(UNPERSISTED_FOR))

/** For news that has reached the phone: what the resident then looks at is read at once. */
export function hearNews() {
  noteNews()
  afterInteractions(() => client.getQueryCache().onFocus())
}
