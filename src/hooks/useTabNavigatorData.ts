import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { crashReporting } from '../bridges/crashReporting'
import { getUnitDevicesQueryKey } from '../utils/devices'
import { useSabbathMode } from '../utils/storage'
import { setCurrentUnit, useUnitInfo } from '../utils/units'
import { useUnitHasHub } from './persona'
import { useCurrentUnitListType } from './units'

/** `sabbathMode` is undefined until the stored flag was read. */
export function useTabNavigatorData() {
  useStoredHubRepair()
  return { sabbathMode: useSabbathMode().data }
}

/** The unit may have got a hub, or another one, since the phone stored which unit is current. */
function useStoredHubRepair() {
  const client = useQueryClient()
  const { data: info } = useUnitInfo()
  const unit = useCurrentUnitListType()
  const hasHub = useUnitHasHub()
  const storedHubId = info?.hubId

  useEffect(() => {
    if (!unit?.hub_id || !hasHub || storedHubId === unit.hub_id) return
    console.log('[units] storing the hub of the current unit:', unit.hub_id)
    setCurrentUnit({ unitId: unit.id, hubId: unit.hub_id }).catch(crashReporting.captureException)
    void client.invalidateQueries({ queryKey: getUnitDevicesQueryKey(unit.id) })
  }, [client, unit, hasHub, storedHubId])
}
