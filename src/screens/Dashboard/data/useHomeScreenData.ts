import { useCoalesceRefreshing } from '@habitra/hooks'
import { useQueryClient, type QueryKey } from '@tanstack/react-query'
import { listReservationsQueryKey } from '../../../hooks/amenities'
import { useUnitDevicesQuery } from '../../../hooks/devices'
import { useHubQuery } from '../../../hooks/hubs'
import {
  useHasAnyAccess,
  useHasAnyDevice,
  useHasRentPay,
  useHasRing,
  useHubIsOnline,
  useUnitHasCommunityBroadcast,
  useUnitHasHub,
  useUnitHasServiceRequests,
} from '../../../hooks/persona'
import { getListPackagesQueryKey } from '../../../hooks/packages/queryKeys'
import { useProfileQuery } from '../../../hooks/profile'
import { useInvalidateUnreadResidentNotificationsQueries } from '../../../hooks/residentNotifications'
import { useRingDevices } from '../../../hooks/ring'
import { useScenesByUnitQuery } from '../../../hooks/scenes'
import { useUnitAccessQuery } from '../../../hooks/unitAccess'
import { useUnitInfo } from '../../../utils/units'
import type { SingleWidgetType } from '../../../utils/userPreferences'
import { useListBroadcastMessagesQuery } from '../../Community'
import { getSecuritySystemQueryKey } from '../../HomeSecurity'
import { useListServiceRequestsQuery } from '../../ServiceRequests'

/** "incomplete": the unit has nothing to show; "offline": its hub is. */
export type HomeScreenStatus = 'loading' | 'ready' | 'offline' | 'incomplete'

export type HomeScreenData = ReturnType<typeof useHomeScreenData>

/**
 * What the current unit has, and a function that reads all of it again. The devices themselves are read by their cards,
 * so that locking a door redraws only its own card.
 */
export function useHomeScreenData() {
  const { data: unit } = useUnitInfo()
  const unitId = unit?.unitId
  const hasAnyAccess = useHasAnyAccess()
  const hasAnyDevice = useHasAnyDevice()
  const hasHub = useUnitHasHub()
  const hubIsOnline = useHubIsOnline()
  const hasRingDevice = useHasRing()
  const hasBroadcastMessages = useUnitHasCommunityBroadcast()
  const hasServiceRequests = useUnitHasServiceRequests()

  const profile = useProfileQuery()
  const access = useUnitAccessQuery()
  const devices = useUnitDevicesQuery({ select: () => true })
  const cameras = useRingDevices()
  const scenes = useScenesByUnitQuery({ page: 1 })
  const hub = useHubQuery(unit?.hubId)
  const serviceRequests = useListServiceRequestsQuery({ unitId }, { enabled: hasServiceRequests })
  const broadcastMessages = useListBroadcastMessagesQuery({ unitId }, { enabled: hasBroadcastMessages })
  const client = useQueryClient()
  const invalidateUnread = useInvalidateUnreadResidentNotificationsQueries()

  const onRefresh = async () => {
    await Promise.all([
      profile.onRefresh(),
      access.onRefresh(),
      devices.onRefresh(),
      cameras.refetch(),
      scenes.refetch(),
      unit?.hubId && hub.refetch(),
      serviceRequests.onRefresh(),
      broadcastMessages.onRefresh(),
      invalidateUnread(),
      ...Object.values(getWidgetQueryKeys(unitId)).map(
        (queryKey) => queryKey && client.refetchQueries({ queryKey, type: 'active' }),
      ),
    ])
  }

  return {
    onRefresh,
    refreshing: useCoalesceRefreshing([profile.refreshing, access.refreshing, devices.refreshing]),
    status: getStatus({
      // The profile was awaited before the home opened.
      isPending: isAwaited(scenes) || (Boolean(unit?.hubId) && isAwaited(hub)),
      hasHub,
      // Nobody stands before an empty home for a hub that can't be read.
      hubIsOnline: hubIsOnline || !hub.data,
      hasAnything: !access.data || hasAnyAccess || hasRingDevice || hasBroadcastMessages || hasServiceRequests,
    }),
    /** Whether nothing is still to come that belongs to the first widgets, unless the platform doesn't tell. */
    isSettled: access.isFetched && scenes.isFetched && (!unit?.hubId || hub.isFetched),
    hasAnyAccess,
    hasAnyDevice,
    /** Undefined until the unit's devices have been read. */
    hasUnitDevice: devices.data && hasAnyDevice,
    hasAnyHomeData: hasAnyDevice || hasAnyAccess,
    hasRentPay: useHasRentPay(),
    hasRingDevice,
    hasServiceRequests,
    hasBroadcastMessages,
    access: access.data,
    scenes: scenes.data?.records,
    hub: hub.data,
    serviceRequests: serviceRequests.data,
    broadcastMessages: broadcastMessages.data,
  }
}

/** What only the widget itself reads; null where there is nothing, or nothing that isn't read above. */
const getWidgetQueryKeys = (unitId: number | undefined): Record<SingleWidgetType, QueryKey | null> => ({
  access_pass: null,
  amenities: listReservationsQueryKey({ unitId }),
  broadcast_messages: null,
  home_security: getSecuritySystemQueryKey(unitId),
  my_access: null,
  packages: getListPackagesQueryKey({ unitId }),
  rent_pay: null,
  scenes_list: null,
  service_requests: null,
})

interface Read {
  data: unknown
  isFetched: boolean
  failureCount: number
}

/** Only the first try holds up the home: one that fails or hangs is often followed by others. */
const isAwaited = ({ data, isFetched, failureCount }: Read) => !data && !isFetched && failureCount === 0

interface UnitState {
  isPending: boolean
  hasHub: boolean
  hubIsOnline: boolean
  hasAnything: boolean
}

function getStatus({ isPending, hasHub, hubIsOnline, hasAnything }: UnitState): HomeScreenStatus {
  if (isPending) return 'loading'
  if (hasHub) return hubIsOnline ? 'ready' : 'offline'
  return hasAnything ? 'ready' : 'incomplete'
}
