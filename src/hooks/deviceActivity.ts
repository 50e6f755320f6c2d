import { useFlatListQuery } from '@habitra/hooks'
import { useQueryClient } from '@tanstack/react-query'
import { getDefaultActivityFeedParams, unitsApi, useUnitId, type ActivityFeedParams } from '../utils/units'
import { useActivityFeedTypes } from './persona'

/** What the unit's devices have done. */
export function useUnitDevicesActivityQuery(filters: ActivityFeedParams) {
  const unitId = useUnitId()
  const { queryKey, queryFn } = activityQuery(unitId, filters)
  // Read each time that a screen opens: the devices may have done something since.
  return useFlatListQuery(queryKey, queryFn, { enabled: Boolean(unitId), staleTime: 0 })
}

/** Reads what the feed opens with, unless that is known. */
export function useReadActivityAhead() {
  const client = useQueryClient()
  const unitId = useUnitId()
  const hasFeed = useActivityFeedTypes().has('smart_home')
  return async () => {
    if (!unitId || !hasFeed) return
    await client.prefetchInfiniteQuery({
      ...activityQuery(unitId, getDefaultActivityFeedParams()),
      initialPageParam: undefined,
      getNextPageParam: () => undefined,
      staleTime: Infinity,
      retry: false,
    })
  }
}

const activityQuery = (unitId: number | undefined, filters: ActivityFeedParams) => ({
  queryKey: ['activity', unitId, filters],
  queryFn: async ({ pageParam: page = 1 }: { pageParam?: number }) => {
    if (!unitId) throw new Error('Cannot fetch without `unitId` param')
    return unitsApi.getDevicesActivity({ unitId, page, filters })
  },
})
