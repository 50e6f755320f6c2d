import { reactQueryConfig } from '@habitra/hooks'
import type { Query, QueryOptions, QueryState } from '@tanstack/react-query'

type ReadQuery = { state: Pick<QueryState, 'dataUpdatedAt'> }

/** A record with a time in the future is old: the phone's clock has been put right since. */
const freshFor =
  (milliseconds: number) =>
  ({ state }: ReadQuery) =>
    state.dataUpdatedAt > Date.now() ? -Infinity : milliseconds

/** Milliseconds. */
export const FRESH_FOR = 5000
const isFresh = freshFor(FRESH_FOR)

/** For the query of a record that hardly ever changes, such as the unit: the app reads it again after half an hour. */
export const hardlyChanging = { staleTime: freshFor(reactQueryConfig.defaultOptions.queries.staleTime) }

/** Whether the phone has the record, or a copy of it: it can be read without a network. */
export const isKeptOnPhone = ({ options }: { options: Pick<QueryOptions, 'networkMode'> }) =>
  options.networkMode === 'always'

let newsAt = 0

/** What was read before the news is old, however short a time ago. */
export const noteNews = () => void (newsAt = Date.now())

/** How long a record counts as fresh: a screen that comes to the front reads older records again. */
export function getStaleTime(query: Query) {
  // The app alone changes such a record.
  if (isKeptOnPhone(query)) return hardlyChanging.staleTime(query)
  return query.state.dataUpdatedAt <= newsAt ? 0 : isFresh(query)
}

let homeOpenedAt = 0

/** Says that the tabs open. Whatever was read while the app was loading was read for the tabs. */
export const openHome = () => void (homeOpenedAt = Date.now())

/** Whether a screen that opens now needn't read a record, since another screen has read the record a moment ago. */
export const wasJustRead = ({ state: { dataUpdatedAt } }: ReadQuery, now: number) =>
  dataUpdatedAt > homeOpenedAt && dataUpdatedAt > now - FRESH_FOR && dataUpdatedAt <= now
