import { endOfToday, startOfToday, subDays } from 'date-fns'

/** What the feed of the home's devices shows; the times are ISO 8601 in UTC. */
export interface ActivityFeedParams {
  start: string
  end: string
  deviceIds?: number[]
  category?: string
}

/** The last seven days and today. */
export const getDefaultActivityFeedParams = (): ActivityFeedParams => ({
  start: subDays(startOfToday(), 7).toISOString(),
  end: endOfToday().toISOString(),
})
