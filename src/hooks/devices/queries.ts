import type { DeviceRecord } from '@habitra/device-kit'
import { extendResult, useQueryRefresh } from '@habitra/hooks'
import { useQuery, type UseQueryOptions } from '@tanstack/react-query'
import { useAtomValue } from 'jotai'
import { useState } from 'react'
import { socketConnectedAtom } from '../../app/store/atoms/socket'
import { filterDevicesById, getDevices, getUnitDevices, getUnitDevicesQueryKey } from '../../utils/devices'
import { urgent } from '../../utils/queryClient'
import { useIsUnitLeft, useUnitId } from '../../utils/units'
import { useGone } from '../useGone'
import { compareDevices, getInterval } from './interval'
// Imported for its side effect: it follows the cache, and has to begin before the first read.
import './followedUnit'

export type UnitDevicesOptions<Data> = Omit<UseQueryOptions<DeviceRecord[], Error, Data>, 'queryKey' | 'queryFn'>

/**
 * The current unit's devices. Records that a new read leaves as they were keep their identity, and nobody draws again
 * for a read that changes nothing.
 */
export function useUnitDevicesQuery<Data = DeviceRecord[]>(options?: UnitDevicesOptions<Data>) {
  const unitId = useUnitId()
  const isUnitLeft = useIsUnitLeft()
  const isConnected = useAtomValue(socketConnectedAtom)
  const query = useQuery({
    ...urgent,
    queryKey: getUnitDevicesQueryKey(unitId),
    queryFn: async ({ signal, client }) => {
      const devices = await getUnitDevices(unitId, { signal })
      compareDevices(client.getQueryData<DeviceRecord[]>(getUnitDevicesQueryKey(unitId)), devices)
      return devices
    },
    enabled: Boolean(unitId),
    // The app follows only the current unit. For an editor that is still open for another unit, the devices are read again
    // only after a change.
    refetchInterval: ({ state }) => !isUnitLeft && getInterval(isConnected, state),
    ...(isUnitLeft && { staleTime: Infinity }),
    // Not `isFetching`, which changes twice with every push.
    notifyOnChangeProps: ['data', 'error', 'status', 'isFetched', 'isLoading'],
    ...options,
  })
  return extendResult(query, useQueryRefresh(query))
}

/** One device of the unit, null while there is none. Draws again only when that device changes. */
export function useUnitDevice(id: number | undefined, options?: UnitDevicesOptions<DeviceRecord[]>) {
  const query = useUnitDevicesQuery({ select: (devices) => filterDevicesById({ devices, id }), ...options })
  return extendResult(query, { data: query.data?.[0] ?? null })
}

/** `useUnitDevice` for a form: while the device can't be read, its last record stays, so that the form keeps what was typed. */
export function useEditedDevice(id: number, options?: UnitDevicesOptions<DeviceRecord[]>) {
  const query = useUnitDevice(id, options)
  const { gone } = useGoneDevices([id])
  const [last, setLast] = useState(query.data)
  if (query.data && query.data !== last) setLast(query.data)
  return extendResult(query, { data: query.data ?? (gone.length > 0 ? null : last) })
}

/** Which of the chosen devices the current unit no longer has. */
export function useGoneDevices(ids: readonly number[]) {
  const unitId = useUnitId()
  const { data: records, refetch } = useUnitDevicesQuery()
  return useGone(ids, {
    queryKey: getUnitDevicesQueryKey(unitId),
    records,
    refetch,
    readSent: async () => (unitId ? (await getDevices(unitId)).records : []),
  })
}
