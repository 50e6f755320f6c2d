import { useUnitId } from '../utils/units'
import { BROADCAST_EVENT_TYPES, SERVICE_REQUEST_EVENT_TYPES } from './notifications'
import { useUnitHasCommunityBroadcast, useUnitHasServiceRequests } from './persona'
import { useHasUnreadResidentNotificationsQuery } from './residentNotifications'

/** Whether a broadcast or news of a service request waits in the community tab. */
export function useCommunityUnreadIndicatorQuery() {
  const unitId = useUnitId()
  const hasBroadcasts = useUnitHasCommunityBroadcast()
  const hasServiceRequests = useUnitHasServiceRequests()
  return useHasUnreadResidentNotificationsQuery(
    {
      unit_id: unitId ? [unitId] : undefined,
      event_type: [...SERVICE_REQUEST_EVENT_TYPES, ...BROADCAST_EVENT_TYPES],
    },
    { enabled: Boolean(unitId) && (hasBroadcasts || hasServiceRequests) },
  )
}
