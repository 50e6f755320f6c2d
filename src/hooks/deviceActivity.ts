import { useFlatListQuery } from '@habitra/hooks'
import { unitsApi, useUnitId, type ActivityFeedParams } from '../utils/units'

/** What the unit's devices have done. */
export function useUnitDevicesActivityQuery(filters: ActivityFeedParams) {
  const unitId = useUnitId()
  return useFlatListQuery(
    ['activity', unitId, filters],
    async ({ pageParam: page = 1 }) => {
      if (!unitId) throw new Error('Cannot fetch without `unitId` param')
      return unitsApi.getDevicesActivity({ unitId, page, filters })
    },
    // Devices go on doing things: no moment passes without news.
    { enabled: Boolean(unitId), staleTime: 0 },
  )
}
