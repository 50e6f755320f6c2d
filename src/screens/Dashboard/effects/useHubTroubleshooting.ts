import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { TroubleshootRouteParams } from '../../../components/navigation'
import { useHubRebootState, useSetHubRebootState, type HubRebootState } from '../../../utils/storage'
import { useUnitId } from '../../../utils/units'

/** Goes on with the reboot of the unit's hub that the resident began and left; that of another unit is forgotten. */
export function useHubTroubleshooting() {
  const { navigate, isFocused } = useNavigation()
  const unitId = useUnitId()
  const { data: reboot } = useHubRebootState()
  const { mutate: setReboot } = useSetHubRebootState()

  const resume = useEffectEvent((state: HubRebootState) => {
    if (unitId !== undefined && state.unitId !== unitId) return setReboot(null)
    if (!isFocused() || !isOfDevice(state)) return
    const { id, type, attributes, rebootType } = state
    navigate('SupportModal', {
      screen: rebootType === 'box-sync' ? 'TroubleshootHubBoxSync' : 'TroubleshootHubReboot',
      params: { id, type, attributes, isReturning: true },
    })
  })
  useEffect(() => {
    if (reboot) resume(reboot)
  }, [reboot])
}

/** The screen that began it has stored its own parameters along. */
const isOfDevice = (state: HubRebootState): state is HubRebootState & TroubleshootRouteParams =>
  typeof state.id === 'number'
