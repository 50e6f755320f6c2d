import { useQuery } from '@tanstack/react-query'
import { fetchDeviceConfigurationParameters } from '../../utils/deviceSettings'
import { useUnitId } from '../../utils/units'
import { useUnitDevicesQuery } from '../devices'

export const getDeviceConfigurationParametersQueryKey = (unitId: number | undefined, deviceId: number | undefined) =>
  ['units', unitId, 'devices', deviceId, 'resident-device-configuration-parameters'] as const

/** What a thermostat's own settings can be. That never changes, so it is read once. */
export function useDeviceConfigurationParametersQuery(deviceId: number | undefined) {
  const unitId = useUnitId()
  // A card may be drawn once more after a change of unit, with the device of the unit before.
  const { data: isOfUnit } = useUnitDevicesQuery({ select: (devices) => devices.some(({ id }) => id === deviceId) })
  return useQuery({
    queryKey: getDeviceConfigurationParametersQueryKey(unitId, deviceId),
    queryFn: () => fetchDeviceConfigurationParameters({ unitId, deviceId }),
    enabled: Boolean(unitId && isOfUnit),
    staleTime: Infinity,
  })
}
