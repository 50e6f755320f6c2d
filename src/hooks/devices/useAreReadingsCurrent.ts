import { atom, getDefaultStore, useAtomValue } from 'jotai'
import { useEffect } from 'react'
import { socketConnectedAtom } from '../../app/store/atoms/socket'
import { appState } from '../../bridges/appState'
import { devicesQueryKey, getUnitDevicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import { useUnitInfo } from '../../utils/units'

/** The unit whose devices the app has read and followed since. What the phone has stored of others may be long over. */
const followedUnitAtom = atom<number | undefined>(undefined)
followedUnitAtom.debugLabel = 'followedUnitAtom'

const { get, set } = getDefaultStore()

client.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success' || event.action.manual) return
  const [name, unit] = event.query.queryKey as ReturnType<typeof getUnitDevicesQueryKey>
  if (name === devicesQueryKey[0]) set(followedUnitAtom, unit.unitId)
})

appState.onChange((status) => {
  // Without the socket the app has heard nothing while it was away.
  if (status === 'active' && !get(socketConnectedAtom)) set(followedUnitAtom, undefined)
})

/**
 * Whether the devices on the screen are as the platform knows them. If not, they are read at once: a door that was locked
 * last night may be open.
 */
export function useAreReadingsCurrent() {
  const { data: unit } = useUnitInfo()
  const unitId = unit?.unitId
  const isCurrent = useAtomValue(followedUnitAtom) === unitId

  useEffect(() => {
    if (!isCurrent)
      void client.invalidateQueries({ queryKey: getUnitDevicesQueryKey(unitId) }, { cancelRefetch: false })
  }, [unitId, isCurrent])
  return isCurrent
}
