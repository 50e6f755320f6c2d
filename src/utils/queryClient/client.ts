import { reactQueryConfig } from '@habitra/hooks'
import { afterInteractions } from '@habitra/utils'
import {
  QueryClient,
  type DefaultOptions,
  type Query,
  type QueryFunctionContext,
  type QueryState,
} from '@tanstack/react-query'
import { ExpiredRefreshTokenError, NoCredentialsError } from '../credentials/errors'
import { statusOf } from '../http/failures'
import { inTurn } from './inTurn'

export const PERSISTED_FOR = 48 * 60 * 60 * 1000
const UNPERSISTED_FOR = 5 * 60 * 1000

const { queries } = reactQueryConfig.defaultOptions

interface ReadQuery {
  state: Pick<QueryState, 'dataUpdatedAt'>
}

/** A record read "in the future", before the phone's clock was put right, is old. */
const freshFor =
  (milliseconds: number) =>
  ({ state }: ReadQuery) =>
    state.dataUpdatedAt > Date.now() ? -Infinity : milliseconds

/** Milliseconds. */
export const FRESH_FOR = 5000
const isFresh = freshFor(FRESH_FOR)
let newsAt = 0
let homeOpenedAt = 0

/** Says that the tabs open. What the app has read while it was loading, it has read for them. */
export const openHome = () => void (homeOpenedAt = Date.now())

/** Whether a record is so new that a screen that opens now takes it as it is, though it was read for another. */
export const wasJustRead = ({ state: { dataUpdatedAt } }: ReadQuery, now: number) =>
  dataUpdatedAt > homeOpenedAt && dataUpdatedAt > now - FRESH_FOR && dataUpdatedAt <= now

/** What was read before news is old, however short a time ago. What the resident then looks at is read at once. */
export function hearNews() {
  newsAt = Date.now()
  afterInteractions(() => client.getQueryCache().onFocus())
}

/** How long a record counts as fresh: a screen that comes to the front reads again what is older. */
const staleTime = (query: ReadQuery) => (query.state.dataUpdatedAt <= newsAt ? 0 : isFresh(query))

/** For the query of a record that hardly ever changes, such as the unit itself: it isn't read again for half an hour. */
export const hardlyChanging = { staleTime: freshFor(queries.staleTime) }

/** For the query of what has to be true before all else, such as whether the door is locked: it goes before others. */
export const urgent = { meta: { isUrgent: true } }

let outages = 0

/**
 * During an outage each read is tried once: whoever says that there is one begins reads again. It lasts until all who
 * said so have called the function that they got.
 */
export function startOutage() {
  outages += 1
  return () => void (outages -= 1)
}

/** `failures` counts those before this one: a read is tried `retry` + 2 times in all. */
function shouldRetry(failures: number, error: unknown) {
  if (error instanceof NoCredentialsError || error instanceof ExpiredRefreshTokenError) return false
  return outages === 0 && statusOf(error) !== 429 && failures <= queries.retry
}

/** The same for a record that is opened by its id: one that has gone doesn't come back, a new one may take a moment. */
export const shouldRetryRecord = (failures: number, error: unknown) =>
  (failures === 0 || statusOf(error) !== 404) && shouldRetry(failures, error)

/** Nobody waits long for the first try, and a slow network is in time for a later one. */
const timeLimits = [10_000, 20_000, 30_000]

/** Milliseconds for this try of a read that the lock's card waits for. */
export function getTimeLimit({ client, queryKey }: Pick<QueryFunctionContext, 'client' | 'queryKey'>) {
  const { fetchFailureCount = 0, errorUpdateCount = 0 } = client.getQueryState(queryKey) ?? {}
  return timeLimits[(outages > 0 ? errorUpdateCount : fetchFailureCount) % timeLimits.length]
}

const optionsKeeping = (gcTime: number): DefaultOptions => ({
  queries: { ...queries, staleTime, gcTime, retry: shouldRetry },
  mutations: { networkMode: 'always' },
})

export const client = new QueryClient({ defaultOptions: optionsKeeping(PERSISTED_FOR) })

// A save may wait for one before it that hangs. On the return to the app, reads don't wait for either.
const mutations = client.getMutationCache()
const resume = mutations.resumePausedMutations.bind(mutations)
mutations.resumePausedMutations = async () => void resume()

const withDefaults = client.defaultQueryOptions.bind(client)
client.defaultQueryOptions = (options) => {
  if (options._defaulted) return withDefaults(options)
  // What the phone itself keeps changes by the app alone.
  if (options.networkMode === 'always') return withDefaults({ ...hardlyChanging, ...options })
  const defaulted = withDefaults(options)
  const { queryFn, queryHash } = defaulted
  if (typeof queryFn !== 'function') return defaulted
  const getQuery = () => client.getQueryCache().get(queryHash)
  const getTurn = () => ({
    hasFailed: Boolean(getQuery()?.state.fetchFailureCount),
    isUrgent: defaulted.meta === urgent.meta,
    isInView: () => isInView(getQuery()),
  })
  return { ...defaulted, queryFn: (context) => inTurn(() => queryFn(context), getTurn()) }
}

/** Whether a screen in front shows the record, or somebody who is no screen waits for it. */
function isInView(query: Query | undefined) {
  if (!query?.observers.length) return true
  return query.observers.some(({ options: { refetchOnWindowFocus: isShown } }) =>
    typeof isShown === 'function' ? isShown(query) : true,
  )
}

export const persistQueries = () => client.setDefaultOptions(optionsKeeping(PERSISTED_FOR))
export const unpersistQueries = () => client.setDefaultOptions(optionsKeeping(UNPERSISTED_FOR))
