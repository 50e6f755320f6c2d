import { useFlatListQuery, type PaginatedResponse } from '@habitra/hooks'
import type { ActivityFeedParams } from '../../hooks/links'
import type { CommunityActivityEntry, CommunityActivityRequest } from '../../utils/communityActivity'
import { getPackagesActivity } from '../../utils/packages'
import { unitsApi, useUnitId } from '../../utils/units'
import { getBroadcastMessageActivity } from '../Community'
import { getServiceRequestActivity } from '../ServiceRequests'

// Without filters a key stands for all reads of its kind.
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
    { enabled: Boolean(unitId) },
  )
}

type Period = NonNullable<CommunityActivityRequest['filters']>

export const getServiceRequestsActivitiesQueryKey = (unitId: number | undefined) =>
  ['activity', 'serviceRequest', unitId] as const
export const getBroadcastMessagesActivitiesQueryKey = (unitId: number | undefined) =>
  ['activity', 'broadcastMessage', unitId] as const
export const getPackagesActivitiesQueryKey = (unitId: number | undefined) => ['activity', 'packages', unitId] as const

const createSource =
  (
    getQueryKey: (unitId: number | undefined) => readonly unknown[],
    read: (request: CommunityActivityRequest) => Promise<PaginatedResponse<CommunityActivityEntry>>,
  ) =>
  (filters: Period) => {
    const unitId = useUnitId()
    return useFlatListQuery(
      [...getQueryKey(unitId), filters],
      ({ pageParam: page = 1 }) => read({ unitId, page, limit: 25, filters }),
      { enabled: Boolean(unitId) },
    )
  }

export const useServiceRequestsActivityQuery = createSource(
  getServiceRequestsActivitiesQueryKey,
  getServiceRequestActivity,
)
export const useBroadcastMessagesActivityQuery = createSource(
  getBroadcastMessagesActivitiesQueryKey,
  getBroadcastMessageActivity,
)
export const usePackagesActivityQuery = createSource(getPackagesActivitiesQueryKey, getPackagesActivity)

/** One list, the newest first. Of the same moment a service request comes before a message, and that before a package. */
export const mergeCommunityEntries = (
  broadcasts: readonly CommunityActivityEntry[],
  serviceRequests: readonly CommunityActivityEntry[],
  packages: readonly CommunityActivityEntry[],
) =>
  [...serviceRequests, ...broadcasts, ...packages].sort((one, other) => Date.parse(other.time) - Date.parse(one.time))
