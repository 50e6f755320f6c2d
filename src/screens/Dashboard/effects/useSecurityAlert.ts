import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useUnitDevicesQuery } from '../../../hooks/devices'
import { useSecuritySystem } from '../../HomeSecurity'

/** An alarm takes the screen, and again whenever a device changes while it lasts. */
export function useSecurityAlert() {
  const { navigate } = useNavigation()
  const { data: system } = useSecuritySystem()
  const { data: devices } = useUnitDevicesQuery()
  const open = useEffectEvent(() => navigate('SecurityAlert'))
  useEffect(() => {
    if (system?.status === 'triggered') open()
  }, [system, devices])
}
