import { asyncStorageKeys, concurrentAsyncStorage, useChangeStored, useStored, type Stored } from '../../utils/storage'
import { useUnitId } from '../../utils/units'
import { useGetCommunityWifiInfo } from '../hubs'

/** By unit, whether the resident has accepted the offer of the community's network; nothing while unanswered. */
type CommunityWifiAcceptanceMap = Partial<Record<number, boolean>>

const answers: Stored<CommunityWifiAcceptanceMap> = {
  name: 'bulkWifiAccepted',
  store: concurrentAsyncStorage<CommunityWifiAcceptanceMap>({ key: asyncStorageKeys.bulkWifiAccepted, default: {} }),
}

export const useStorageCommunityWifi = () => useStored(answers)

export function useUnitAcceptedCommunityWifi() {
  const unitId = useUnitId()
  const { data } = useStorageCommunityWifi()
  return unitId ? data?.[unitId] : undefined
}

/** Stores the answer for the current unit. */
export function useSetCommunityWifiAcceptance(accepted = true) {
  const unitId = useUnitId()
  const { mutate, ...mutation } = useChangeStored(answers)
  return { ...mutation, mutate: () => mutate((all) => (unitId ? { ...all, [unitId]: accepted } : all)) }
}

/** Returns a function that forgets the answers for all units. */
export function useDeleteCommunityWifiStorage() {
  const { mutateAsync } = useChangeStored(answers)
  return () => mutateAsync(() => ({}))
}

/** What the network costs and how fast it is, as far as the community tells. */
export function useCommunityWifiDetails() {
  const wifi = useGetCommunityWifiInfo()
  return { cost: wifi?.wifi_monthly_cost, downloadSpeed: wifi?.download_speed }
}
