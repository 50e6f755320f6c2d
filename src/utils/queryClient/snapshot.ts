import type { Query, QueryKey } from '@tanstack/react-query'
import type { PersistedClient } from '@tanstack/react-query-persist-client'
import { isRefused } from '../http/failures'

type DehydratedQuery = PersistedClient['clientState']['queries'][number]

/**
 * The beginnings of keys that stay out of the stored copy: what the phone holds elsewhere, what holds for one run, secrets.
 */
export const denylist: QueryKey[] = [
  ['store', 'contacts'],
  ['phoneContacts'],
  ['store', 'serverStatusBanner'],
  ['store', 'hubRebootScheduled'],
  ['is-layout-known'],
  ['intercom_support_HMAC'],
]

export const shouldSerialize = (queryKey: unknown) =>
  !denylist.some((prefix) => prefix.every((part, index) => part === asList(queryKey)[index]))

/**
 * For each query that the platform has refused to answer again: the time of the data that it still holds. Noted here, since a
 * later read without an answer replaces the refusal in the query's own state.
 */
const refused = new WeakMap<Query, number>()

/**
 * Whether a query goes into the stored copy. What the platform has refused to give again doesn't. What merely couldn't be read
 * again does: in an outage the copy may hold the only code that opens the door.
 */
export function isWorthKeeping(query: Query) {
  const { state, queryKey, queryHash } = query
  if (isRefused(state.fetchFailureReason ?? state.error)) refused.set(query, state.dataUpdatedAt)
  return (
    state.data !== undefined &&
    refused.get(query) !== state.dataUpdatedAt &&
    shouldSerialize(queryKey) &&
    !isFlag(asList(queryKey)) &&
    // The notifications of one intercom call are looked up by the token that opens the call.
    !queryHash.includes('"token":')
  )
}

/** Settings that the phone itself stores: an older value in the copy would undo the last change before the app closed. */
const isFlag = (queryKey: readonly unknown[]) => queryKey[0] === 'store' && queryKey.length === 2

/**
 * The copy as it is stored: polled lists as one page, notifications without the tokens that open a call, and no failure,
 * which would carry its request's token.
 */
export function filterClient(persisted: PersistedClient): PersistedClient {
  const { clientState } = persisted
  const queries = clientState.queries.map(withoutFailure).map(filterQuery)
  return { ...persisted, clientState: { ...clientState, queries } }
}

const withoutFailure = (query: DehydratedQuery): DehydratedQuery => ({
  ...query,
  state: {
    ...query.state,
    status: 'success',
    error: null,
    errorUpdatedAt: 0,
    fetchFailureCount: 0,
    fetchFailureReason: null,
  },
})

function filterQuery(query: DehydratedQuery): DehydratedQuery {
  const [name] = asList(query.queryKey)
  const { data } = query.state
  if (!hasPages(data)) return query
  if (typeof name === 'string' && name.endsWith('.poll')) return withData(query, collapsePages(data))
  if (name === 'resident-notifications') return withData(query, withoutCallTokens(data))
  return query
}

/** The stored copy without lists that have lost their records: those would pass for empty lists. */
export function readCopy(text: string): PersistedClient {
  const copy = JSON.parse(text) as PersistedClient
  const { clientState } = copy
  const isSound = ({ state: { data } }: DehydratedQuery) =>
    !hasPages(data) || (Array.isArray(data.pages) && data.pages.every((page) => Array.isArray(page?.records)))
  return { ...copy, clientState: { ...clientState, queries: clientState.queries.filter(isSound) } }
}

interface Pages {
  pages: { records: unknown[] }[]
  pageParams: unknown[]
}

const hasPages = (data: unknown): data is Pages =>
  typeof data === 'object' && data !== null && 'pages' in data && 'pageParams' in data

const withData = (stored: DehydratedQuery, data: Pages) => ({ ...stored, state: { ...stored.state, data } })

function collapsePages({ pages }: Pages) {
  const records = pages.flatMap((page) => page.records)
  return { pages: [{ records, total_pages: 1, total_records: records.length }], pageParams: [null] }
}

function withoutCallTokens({ pages, pageParams }: Pages) {
  const records = (notifications: unknown[]) =>
    (notifications as { custom_data?: object }[]).map((notification) => ({
      ...notification,
      custom_data: { ...notification.custom_data, token: undefined },
    }))
  return { pages: pages.map((page) => ({ ...page, records: records(page.records) })), pageParams }
}

const asList = (queryKey: unknown): readonly unknown[] => (Array.isArray(queryKey) ? queryKey : [queryKey])
