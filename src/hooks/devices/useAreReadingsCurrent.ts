import { useAtomValue } from 'jotai'
import { useEffect } from 'react'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import { useUnitId } from '../../utils/units'
import { followedUnitAtom } from './followedUnit'

/**
 * Whether the devices on the screen are as the platform knows them. If not, they are read at once: a door that was locked
 * last night may be open.
 */
export function useAreReadingsCurrent() {
  const unitId = useUnitId()
  const isCurrent = useAtomValue(followedUnitAtom) === unitId

  useEffect(() => {
    if (!isCurrent)
      void client.invalidateQueries({ queryKey: getUnitDevicesQueryKey(unitId) }, { cancelRefetch: false })
  }, [unitId, isCurrent])
  return isCurrent
}
