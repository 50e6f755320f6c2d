import { useQuery, type QueryFunction, type UseQueryOptions } from '@tanstack/react-query'
import { getDeviceQueryKey } from '../utils/attributes'
import type { DeviceRecord } from '../utils/records'

/** One device by itself; `options` may name another place for it in the cache. */
export const useDeviceQuery = <Device = DeviceRecord>(
  deviceId: number | string,
  queryFn: QueryFunction<Device>,
  options?: Partial<UseQueryOptions<Device>>,
) => useQuery({ queryKey: getDeviceQueryKey(deviceId), queryFn, ...options })
