import { useQueryClient } from '@tanstack/react-query'
import { atom, getDefaultStore, useAtomValue } from 'jotai'
import { useEffect, useSyncExternalStore } from 'react'
import { socketConnectedAtom } from '../../app/store/atoms/socket'
import { appState } from '../../bridges/appState'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import { useUnitInfo } from '../../utils/units'

/** When the app was opened, or came back after a time in which it heard nothing of the devices. */
const openedAtAtom = atom(Date.now())
openedAtAtom.debugLabel = 'openedAtAtom'

appState.onChange((status) => {
  const { get, set } = getDefaultStore()
  if (status === 'active' && !get(socketConnectedAtom)) set(openedAtAtom, Date.now())
})

/**
 * Whether the unit's devices have been read since the app was opened; if not, they are read now. What the phone has
 * stored is on the screen at once, but a door that was locked last night may be open.
 */
export function useAreReadingsCurrent() {
  const client = useQueryClient()
  const { data: unit } = useUnitInfo()
  const unitId = unit?.unitId
  const openedAt = useAtomValue(openedAtAtom)
  const getIsCurrent = () => (client.getQueryState(getUnitDevicesQueryKey(unitId))?.dataUpdatedAt ?? 0) >= openedAt
  const isCurrent = useSyncExternalStore(
    (onChange) => client.getQueryCache().subscribe(onChange),
    getIsCurrent,
    getIsCurrent,
  )

  useEffect(() => {
    if (!isCurrent)
      void client.invalidateQueries({ queryKey: getUnitDevicesQueryKey(unitId) }, { cancelRefetch: false })
  }, [client, unitId, openedAt, isCurrent])
  return isCurrent
}
