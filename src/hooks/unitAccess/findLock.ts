import type { QueryClient } from '@tanstack/react-query'
import { getUnitDevices, getUnitDevicesQueryKey } from '../../utils/devices'

/** The lock on which a code is changed and revoked. `deviceId`: its primary lock; a code without one (-1) is on the unit's first. */
export async function findLock(client: QueryClient, unitId: number | undefined, deviceId = -1) {
  if (deviceId !== -1) return deviceId
  const queryKey = getUnitDevicesQueryKey(unitId)
  const devices = await client.ensureQueryData({ queryKey, queryFn: () => getUnitDevices(unitId) })
  return devices.find(({ type }) => type === 'entry_control')?.id
}
