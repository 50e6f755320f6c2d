import { useAtomValue } from 'jotai'
import { useEffect } from 'react'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import { useIsUnitLeft, useUnitId } from '../../utils/units'
import { followedUnitAtom } from './followedUnit'

/**
 * Whether the devices on the screen are as the platform knows them. If not, they are read at once: a door that was locked
 * last night may be open.
 */
export function useAreReadingsCurrent() {
  const unitId = useUnitId()
  const isCurrent = useAtomValue(followedUnitAtom) === unitId

  const isUnitLeft = useIsUnitLeft()
  useEffect(() => {
    // Screens of two units would take turns for ever: the app follows one at a time.
    if (!isCurrent && !isUnitLeft)
      void client.invalidateQueries({ queryKey: getUnitDevicesQueryKey(unitId) }, { cancelRefetch: false })
  }, [unitId, isCurrent, isUnitLeft])
  return isCurrent
}
