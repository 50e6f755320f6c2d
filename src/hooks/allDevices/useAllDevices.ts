import type { DeviceRecord } from '@habitra/device-kit'
import type { RingDevice } from '../../utils/ring'
import { useUnitDevicesQuery, type UnitDevicesOptions } from '../devices'
import { useRingDevices } from '../ring'
import { combineQueryStates } from './combineQueryStates'

/** `isRingDevice` tells them apart. Their ids can be the same. */
type AnyDevice = DeviceRecord | RingDevice

/**
 * The unit's devices, then its cameras. Callers that need to know whether a read is running ask for it by
 * `notifyOnChangeProps`.
 */
export function useAllDevices(options?: UnitDevicesOptions<DeviceRecord[]>) {
  const devices = useUnitDevicesQuery(options)
  const cameras = useRingDevices()
  const data = joinDevices(devices.data, cameras.data)
  return {
    ...combineQueryStates(devices, cameras),
    data,
    hasDevices: data.length > 0,
    refreshing: devices.refreshing || cameras.refreshing,
    onRefresh: async () => {
      await Promise.all([devices.refetch(), cameras.refetch()])
    },
  }
}

const joinDevices = (devices: DeviceRecord[] = [], cameras: RingDevice[] = []): AnyDevice[] => [
  ...devices,
  ...cameras.filter(({ type }) => type !== 'unknown'),
]
