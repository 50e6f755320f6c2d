import { endOfDay, startOfDay, subDays } from 'date-fns'

/** What the feed of the home's devices shows; the times are ISO 8601 in UTC. */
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
