import { useFlatListQuery } from '@habitra/hooks'
import { unitsApi, useUnitId } from '../utils/units'
import type { ActivityFeedParams } from './links'

/** Without filters the key stands for all reads of its kind. */
export const getDevicesActivitiesQueryKey = (unitId: number | undefined) => ['activity', unitId] as const
const getDevicesActivityQueryKey = (unitId: number | undefined, filters: ActivityFeedParams) =>
  [...getDevicesActivitiesQueryKey(unitId), filters] as const

/** What the unit's devices have done. */
export function useUnitDevicesActivityQuery(filters: ActivityFeedParams) {
  const unitId = useUnitId()
  return useFlatListQuery(
    getDevicesActivityQueryKey(unitId, filters),
    async ({ pageParam: page = 1 }) => {
      if (!unitId) throw new Error('Cannot fetch without `unitId` param')
      return unitsApi.getDevicesActivity({ unitId, page, filters })
    },
    // Devices go on doing things: what was read before is out of date.
    { enabled: Boolean(unitId), refetchOnMount: 'always' },
  )
}
