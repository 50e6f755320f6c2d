import type { DeviceRecord } from '@habitra/device-kit'
import type { QueryState } from '@tanstack/react-query'
import { atom, getDefaultStore } from 'jotai'
import { socketConnectedAtom } from '../../app/store/atoms/socket'
import { appState } from '../../bridges/appState'
import { devicesQueryKey, getUnitDevicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'

/** The unit whose devices the app has read and followed since. What the phone has stored of others may be long over. */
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

/** The devices are read because something may have changed. One failure alone is soon made up for. */
const isFailing = ({ status, fetchStatus, fetchFailureCount }: QueryState) =>
  status === 'error' || fetchStatus === 'paused' || fetchFailureCount > 1

appState.onChange((status) => {
  // Without the socket the app has heard nothing while it was away.
  if (status === 'active' && !get(socketConnectedAtom)) set(followedUnitAtom, undefined)
})

/** The newest record of a device of that unit. */
export const getFollowedDevice = (id: number) =>
  client.getQueryData<DeviceRecord[]>(getUnitDevicesQueryKey(get(followedUnitAtom)))?.find((device) => device.id === id)
