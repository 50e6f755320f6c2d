import { extendResult, useQueryRefresh } from '@habitra/hooks'
import { useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query'
import { useMessageBanner } from '../../utils/banners'
import { FRESH_FOR, hardlyChanging, shouldRetryRecord } from '../../utils/queryClient'
import {
  coalesceRingDevices,
  getRingDevice,
  getRingDeviceActivity,
  getRingDevices,
  getRingRecording,
  labelRingDevice,
  orderRingDevices,
  type RingDevice,
  type RingDeviceActivity,
} from '../../utils/ring'
import { common } from '../../utils/strings'
import type { UnitDetail } from '../../utils/units'
import { arrayUpdate } from '../cachedLists'
import { useReadFailure } from '../useReadFailure'
import { getUnitQueryKey, useUnitQuery } from '../units'

type Id = number | string | undefined

export const ringKeys = {
  all: ['ring'],
  allDevices: ['ring', 'devices'],
  devices: (unitId: number | undefined) => [...ringKeys.allDevices, unitId],
  device: (id: Id) => ['ring', 'device', id],
  activity: (id: Id) => ['ring', 'device', id, 'activity'],
  recording: (id: Id) => ['ring', 'recording', id],
}

/** The current unit's cameras and doorbells in display order. */
export function useRingDevices() {
  const client = useQueryClient()
  const { data: unit, refetch: refetchUnit } = useUnitQuery()
  const unitId = unit?.data.id
  const query = useQuery({
    queryKey: ringKeys.devices(unitId),
    queryFn: async ({ signal }) => {
      // From the cache, not from the last drawing: a refresh may have just read the unit again.
      if (!hasRing(client.getQueryData<UnitDetail>(getUnitQueryKey(unitId)))) return []
      const devices = orderRingDevices(coalesceRingDevices(await getRingDevices(signal)))
      // Opened from a list, a camera shows at once.
      for (const device of devices) client.setQueryData(ringKeys.device(device.id), device)
      return devices
    },
    enabled: hasRing(unit),
    // An empty list may be from before the unit got its cameras.
    staleTime: ({ state }) => (state.data?.length ? FRESH_FOR : 0),
    // Not `isFetching`, which changes twice with every read.
    notifyOnChangeProps: ['data', 'error', 'status', 'isFetched', 'isLoading'],
  })
  const { refreshing, onRefresh: refreshList } = useQueryRefresh(query)
  /** Cameras may have been switched on or off for the unit. */
  const onRefresh = async () => {
    await refetchUnit()
    void refreshList()
  }
  return extendResult(query, { refreshing, onRefresh })
}

/** The cameras that the unit can show, undefined until that is known. */
export function useShownRingDevices() {
  const { data: unit } = useUnitQuery()
  const { data: devices } = useRingDevices()
  return unit?.data.ring_enabled === false ? [] : devices?.filter(({ type }) => type !== 'unknown')
}

const hasRing = (unit: UnitDetail | undefined) => unit?.data.ring_enabled === true

export function useRingDevice(id: Id) {
  const query = useQuery({
    retry: shouldRetryRecord,
    queryKey: ringKeys.device(id),
    queryFn: async ({ client }) => {
      const device = labelRingDevice(await getRingDevice(id))
      // The lists follow, and are read again when they come to the front.
      client.setQueriesData<RingDevice[]>(
        { queryKey: ringKeys.allDevices },
        (listed) => listed && arrayUpdate(listed, (item) => (item.id === device.id ? device : item)),
        { updatedAt: 0 },
      )
      return device
    },
    enabled: Boolean(id),
  })
  return extendResult(query, useQueryRefresh(query))
}

export function useRingDeviceActivity(
  id: Id,
  options?: Omit<UseQueryOptions<RingDeviceActivity[]>, 'queryKey' | 'queryFn' | 'enabled'>,
) {
  const query = useQuery({
    ...options,
    queryKey: ringKeys.activity(id),
    queryFn: () => getRingDeviceActivity(id),
    enabled: Boolean(id),
  })
  return extendResult(query, useQueryRefresh(query))
}

/** The clip of an activity. A failure shows a banner. */
export function useRingActivityRecording(activityId: Id) {
  const query = useQuery<{ url: string }>({
    retry: shouldRetryRecord,
    queryKey: ringKeys.recording(activityId),
    queryFn: () => getRingRecording(activityId),
    // An address that doesn't play any more is not offered again. Another one would begin the clip anew.
    gcTime: 0,
    ...hardlyChanging,
  })
  const showMessage = useMessageBanner()
  useReadFailure(query.error, () =>
    showMessage({ color: 'error', text: common.localeStrings.error_showing_recording, dismissBelow: true }),
  )
  return query
}
