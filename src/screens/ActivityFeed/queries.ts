import { useFlatListQuery, type PaginatedResponse } from '@habitra/hooks'
import type { CommunityActivityEntry, CommunityActivityRequest } from '../../utils/communityActivity'
import { getPackagesActivity } from '../../utils/packages'
import { useUnitId } from '../../utils/units'
import { getBroadcastMessageActivity } from '../Community'
import { getServiceRequestActivity } from '../ServiceRequests'

type Period = NonNullable<CommunityActivityRequest['filters']>

// Without filters a key stands for all reads of its kind.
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
