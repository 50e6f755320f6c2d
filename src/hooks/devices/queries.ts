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
// Imported for its effect: it has to be listening before the first read.
import './followedUnit'

/**
 * Milliseconds until the next regular read. The socket says when something has changed, but not that a device went
 * offline or came back: a door that answers again shouldn't look out of reach for long. Without the socket the app has
 * to ask for everything.
 */
const getInterval = (hearsOfChanges: boolean, devices: readonly DeviceRecord[] = []) =>
  hearsOfChanges && devices.every(({ online }) => online) ? 60_000 : 10_000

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
    queryFn: ({ signal }) => getUnitDevices(unitId, { signal }),
    enabled: Boolean(unitId),
    // The app follows one unit at a time: another one, of which an editor is open, is read again only after a change.
    refetchInterval: ({ state }) => !isUnitLeft && getInterval(isConnected && state.status !== 'error', state.data),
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

/** The same for a form: while the device can't be read it stays as it was, and with it all that was typed. */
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
