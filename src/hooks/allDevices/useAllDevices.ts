import type { DeviceRecord } from '@habitra/device-kit'
import type { RingDevice } from '../../utils/ring'
import { useUnitDevicesQuery, type UnitDevicesOptions } from '../devices'
import { useRingDevices, useShownRingDevices } from '../ring'
import { combineQueryStates } from './combineQueryStates'

/**
 * The unit's devices, then its cameras: `isRingDevice` tells them apart, as their ids can be the same. Callers that need
 * to know whether a read is running ask for it by `notifyOnChangeProps`.
 */
export function useAllDevices<Device extends object = DeviceRecord>(options?: UnitDevicesOptions<Device[]>) {
  const devices = useUnitDevicesQuery(options)
  const cameras = useRingDevices()
  const shownCameras = useShownRingDevices()
  const data: (Device | RingDevice)[] = [...(devices.data ?? []), ...(shownCameras ?? [])]
  return {
    ...combineQueryStates(devices, cameras),
    data,
    /** Whether nothing is missing: a unit without cameras has none to wait for. */
    isComplete: Boolean(devices.data && shownCameras),
    hasDevices: data.length > 0,
    refreshing: devices.refreshing || cameras.refreshing,
    onRefresh: async () => {
      await Promise.all([devices.onRefresh(), cameras.onRefresh()])
    },
  }
}
