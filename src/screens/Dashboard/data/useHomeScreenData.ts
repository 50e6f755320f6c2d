import { useCoalesceRefreshing } from '@habitra/hooks'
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
import { useProfileQuery } from '../../../hooks/profile'
import { useInvalidateUnreadResidentNotificationsQueries } from '../../../hooks/residentNotifications'
import { useRingDevices } from '../../../hooks/ring'
import { useScenesByUnitQuery } from '../../../hooks/scenes'
import { useUnitAccessQuery } from '../../../hooks/unitAccess'
import { useUnitInfo } from '../../../utils/units'
import { useListBroadcastMessagesQuery } from '../../Community'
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
  const { data: hub, refetch: refetchHub } = useHubQuery(unit?.hubId)
  const serviceRequests = useListServiceRequestsQuery({ unitId }, { enabled: hasServiceRequests })
  const broadcastMessages = useListBroadcastMessagesQuery({ unitId }, { enabled: hasBroadcastMessages })
  const invalidateUnread = useInvalidateUnreadResidentNotificationsQueries()

  const onRefresh = async () => {
    await Promise.all([
      profile.onRefresh(),
      access.onRefresh(),
      devices.onRefresh(),
      cameras.refetch(),
      scenes.refetch(),
      unit?.hubId && refetchHub(),
      serviceRequests.onRefresh(),
      broadcastMessages.onRefresh(),
      invalidateUnread(),
    ])
  }

  return {
    onRefresh,
    refreshing: useCoalesceRefreshing([profile.refreshing, access.refreshing, devices.refreshing]),
    status: getStatus({
      // A read that has failed pends again at its next try. The profile was awaited before the home opened.
      isPending: scenes.isPending && !scenes.isFetched,
      hasHub,
      hubIsOnline,
      hasAnything: hasAnyAccess || hasRingDevice || hasBroadcastMessages || hasServiceRequests,
    }),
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
    hub,
    serviceRequests: serviceRequests.data,
    broadcastMessages: broadcastMessages.data,
  }
}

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
