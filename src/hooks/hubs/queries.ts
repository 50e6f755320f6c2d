import { useMutation, useQuery, type UseQueryOptions } from '@tanstack/react-query'
import { useErrorBanner } from '../../utils/banners'
import { hubApi, hubQueryKey, hubStrings, type Hub } from '../../utils/hubs'
import { getTimeLimit } from '../../utils/queryClient'
import { useCurrentUnitListType } from '../units'

export const getHubQueryKey = (hubId: number | undefined) => [...hubQueryKey, hubId] as const

type HubOptions<Data> = Omit<UseQueryOptions<Hub, Error, Data>, 'queryKey' | 'queryFn'>

/** A unit without a hub has no id to give, and nothing is read. */
export const useHubQuery = <Data = Hub>(hubId: number | undefined, options?: HubOptions<Data>) =>
  useQuery({
    queryKey: getHubQueryKey(hubId),
    queryFn: (context) => hubApi.getHub(hubId, { signal: context.signal, timeout: getTimeLimit(context) }),
    enabled: Boolean(hubId),
    refetchInterval: 60_000,
    ...options,
  })

/** The subject of the messages about a hub that couldn't be helped, for the steps that follow. */
export const HUB_ERRORS = 'hub'

/** At once, or so many minutes from now. A failure shows a banner. */
export function useHubRebootMutation() {
  const { showError, withdrawError } = useErrorBanner(HUB_ERRORS)
  return useMutation({
    mutationFn: ({ unitId, minutesInFuture }: { unitId: number | undefined; minutesInFuture?: number }) =>
      hubApi.rebootHub(unitId, minutesInFuture),
    onMutate: () => withdrawError(),
    onError: () => showError(hubStrings.error_rebooting_hub),
  })
}

/** A failure shows a banner. */
export function useHubBoxSyncMutation() {
  const { showError, withdrawError } = useErrorBanner(HUB_ERRORS)
  return useMutation({
    mutationFn: ({ unitId }: { unitId: number | undefined }) => hubApi.boxSyncHub(unitId),
    onMutate: () => withdrawError(),
    onError: () => showError(hubStrings.error_syncing_hub),
  })
}

/** The community's network as the current unit has it, undefined without one. */
export const useGetCommunityWifiInfo = () => useCurrentUnitListType()?.group.community_wifi
