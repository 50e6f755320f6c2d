import { useFlatListQuery, type PaginatedResponse } from '@habitra/hooks'
import type { CommunityActivityEntry, CommunityActivityRequest } from '../../utils/communityActivity'
import { getPackagesActivity } from '../../utils/packages'
import { useUnitId } from '../../utils/units'
import { getBroadcastMessageActivity } from '../Community'
import { getServiceRequestActivity } from '../ServiceRequests'

type Period = NonNullable<CommunityActivityRequest['filters']>

const createSource =
  (name: string, read: (request: CommunityActivityRequest) => Promise<PaginatedResponse<CommunityActivityEntry>>) =>
  (filters: Period) => {
    const unitId = useUnitId()
    return useFlatListQuery(
      ['activity', name, unitId, filters],
      ({ pageParam: page = 1 }) => read({ unitId, page, limit: 25, filters }),
      { enabled: Boolean(unitId) },
    )
  }

export const useServiceRequestsActivityQuery = createSource('serviceRequest', getServiceRequestActivity)
export const useBroadcastMessagesActivityQuery = createSource('broadcastMessage', getBroadcastMessageActivity)
export const usePackagesActivityQuery = createSource('packages', getPackagesActivity)

/** One list, the newest first. Of the same moment a service request comes before a message, and that before a package. */
export const mergeCommunityEntries = (
  broadcasts: readonly CommunityActivityEntry[],
  serviceRequests: readonly CommunityActivityEntry[],
  packages: readonly CommunityActivityEntry[],
) =>
  [...serviceRequests, ...broadcasts, ...packages].sort((one, other) => Date.parse(other.time) - Date.parse(one.time))
