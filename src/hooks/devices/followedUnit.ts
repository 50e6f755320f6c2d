import type { DeviceRecord } from '@habitra/device-kit'
import type { QueryState } from '@tanstack/react-query'
import { atom, getDefaultStore } from 'jotai'
import { socketConnectedAtom } from '../../app/store/atoms/socket'
import { appState } from '../../bridges/appState'
import { devicesQueryKey, getUnitDevicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'

/** The unit whose devices were read in this run and are kept up to date. Stored records may be outdated. */
export const followedUnitAtom = atom<number | undefined>(undefined)
followedUnitAtom.debugLabel = 'followedUnitAtom'

const { get, set } = getDefaultStore()

client.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated') return
  const { action, query } = event
  const [name, unit] = query.queryKey as ReturnType<typeof getUnitDevicesQueryKey>
  if (name !== devicesQueryKey[0]) return
  if (action.type === 'success' && !action.manual) set(followedUnitAtom, unit.unitId)
  else if (isFailing(query.state) && get(followedUnitAtom) === unit.unitId) set(followedUnitAtom, undefined)
})

/** A single failure doesn't count: the next try usually succeeds. */
const isFailing = ({ status, fetchStatus, fetchFailureCount }: QueryState) =>
  status === 'error' || fetchStatus === 'paused' || fetchFailureCount > 1

appState.onChange((status) => {
  // Without the socket the app has heard nothing while it was away.
  if (status === 'active' && !get(socketConnectedAtom)) set(followedUnitAtom, undefined)
})

/** The latest record of a device of that unit. */
export const getFollowedDevice = (id: number) =>
  client.getQueryData<DeviceRecord[]>(getUnitDevicesQueryKey(get(followedUnitAtom)))?.find((device) => device.id === id)
