import { endOfDay, startOfDay, subDays } from 'date-fns'

/**
 * What the feed of the home's devices shows; the times are ISO 8601 in UTC. A filter is sent under the name that it has
 * here, and its field in `ActivityFeedFilters` has the same.
 */
export interface ActivityFeedParams {
  start: string
  end: string
  deviceIds?: number[]
  category?: string
}

/** The last seven days and today, or any other day. */
export const getDefaultActivityFeedParams = (today = Date.now()): ActivityFeedParams => ({
  start: subDays(startOfDay(today), 7).toISOString(),
  end: endOfDay(today).toISOString(),
})
