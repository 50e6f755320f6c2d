import type { DeviceRecord } from '@habitra/device-kit'
import { useAllDevices } from '../../hooks/allDevices'
import { isRingDevice, type RingDevice } from '../../utils/ring'

type Kind = 'device' | 'ring_device'

/** Returns a function that finds a device, or a camera, of the unit. A camera can have the id of a device. */
export function useGetDeviceFn() {
  const { data } = useAllDevices()
  return (id: number, kind: Kind = 'device'): DeviceRecord | RingDevice | undefined =>
    data.find((device) => device.id === id && isRingDevice(device) === (kind === 'ring_device'))
}

export function useGetDevice(id: number | undefined, kind?: Kind) {
  const getDevice = useGetDeviceFn()
  return id ? getDevice(id, kind) : undefined
}
