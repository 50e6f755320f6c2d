import { wait } from '@habitra/utils'
import { useQuery, type UseQueryOptions } from '@tanstack/react-query'
import { isUnanswered } from '../../utils/http'
import { hubApi, hubQueryKey, hubStrings, type Hub } from '../../utils/hubs'
import { urgentAtFirst } from '../../utils/queryClient'
import { useCurrentUnitListType } from '../units'
import { useToldMutation } from '../useToldMutation'

export const getHubQueryKey = (hubId: number | undefined) => [...hubQueryKey, hubId] as const

type HubOptions<Data> = Omit<UseQueryOptions<Hub, Error, Data>, 'queryKey' | 'queryFn'>

/** A unit without a hub has no id to give, and nothing is read. */
export const useHubQuery = <Data = Hub>(hubId: number | undefined, options?: HubOptions<Data>) =>
  useQuery({
    queryKey: getHubQueryKey(hubId),
    queryFn: ({ signal }) => hubApi.getHub(hubId, { signal }),
    enabled: Boolean(hubId),
    refetchInterval: 60_000,
    ...urgentAtFirst,
    ...options,
  })

/** The subject of the messages about a hub that couldn't be helped, for the steps that follow. */
export const HUB_ERRORS = 'hub'

interface HubReboot {
  unitId: number | undefined
  minutesInFuture?: number
}

/**
 * At once, or so many minutes from now. A failure shows a banner. When the reply gets lost the hub itself tells; whoever
 * watches it (`isWatched`) needn't wait for that here.
 */
export function useHubRebootMutation({ isWatched = false } = {}) {
  return useToldMutation({
    subject: HUB_ERRORS,
    mutationFn: async ({ unitId, minutesInFuture }: HubReboot) => {
      try {
        await hubApi.rebootHub(unitId, minutesInFuture)
      } catch (error) {
        if (!isUnanswered(error)) throw error
        if (isWatched) return
        // Nobody can ask for a reboot that is still to come.
        if (minutesInFuture || !(await goesOffline(unitId))) throw error
      }
    },
    failed: (error, { minutesInFuture }) =>
      minutesInFuture && isUnanswered(error) ? hubStrings.unclear_reboot : hubStrings.error_rebooting_hub,
  })
}

/** Whether the unit's hub begins to reboot: it has two minutes for it. */
async function goesOffline(unitId: number | undefined) {
  for (const deadline = Date.now() + 120_000; Date.now() < deadline; await wait(5000)) {
    const hubs = await hubApi.getHubs().catch(() => [])
    if (hubs.some((hub) => hub.unit_id === unitId && !hub.online)) return true
  }
  return false
}

/** A failure shows a banner. Without a reply the hub may be at it: the test of the device that follows will tell. */
export function useHubBoxSyncMutation() {
  return useToldMutation({
    subject: HUB_ERRORS,
    mutationFn: async ({ unitId }: { unitId: number | undefined }) => {
      try {
        await hubApi.boxSyncHub(unitId)
      } catch (error) {
        if (!isUnanswered(error)) throw error
      }
    },
    failed: hubStrings.error_syncing_hub,
  })
}

/** The community's network as the current unit has it, undefined without one. */
export const useGetCommunityWifiInfo = () => useCurrentUnitListType()?.group.community_wifi
