import type { DeviceRecord } from '@habitra/device-kit'
import { useQueryClient } from '@tanstack/react-query'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import { useUnitId } from '../../utils/units'

/** Whether away mode holds a device. Asked at the moment of a tap, so that no device's news redraws the caller. */
export function useGetDevicePauseState() {
  const client = useQueryClient()
  const queryKey = getUnitDevicesQueryKey(useUnitId())
  return (id: number | string) =>
    client.getQueryData<DeviceRecord[]>(queryKey)?.find((device) => String(device.id) === String(id))?.paused ?? false
}
