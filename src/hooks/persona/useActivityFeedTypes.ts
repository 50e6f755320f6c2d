import { useHasAnyDevice, useHasRing, useUnitHasCommunityBroadcast, useUnitHasServiceRequests } from './capabilities'

export type ActivityFeedType = 'community' | 'smart_home'

/** The activity feeds that the unit has. */
export function useActivityFeedTypes(): ReadonlySet<ActivityFeedType> {
  const hasServiceRequests = useUnitHasServiceRequests()
  const hasBroadcasts = useUnitHasCommunityBroadcast()
  const hasCameras = useHasRing()
  const hasDevices = useHasAnyDevice()
  const types = new Set<ActivityFeedType>()
  if (hasServiceRequests || hasBroadcasts) types.add('community')
  if (hasCameras || hasDevices) types.add('smart_home')
  return types
}
