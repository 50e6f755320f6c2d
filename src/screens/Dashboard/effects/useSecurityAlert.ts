import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useUnitDevicesQuery } from '../../../hooks/devices'
import { useIsOnline } from '../../../utils/connectivity'
import { useSecuritySystem } from '../../HomeSecurity'

/**
 * An alarm takes the screen, and again whenever a device changes while it lasts. It can be left without a network, and
 * comes back with that.
 */
export function useSecurityAlert() {
  const { navigate } = useNavigation()
  const { data: system } = useSecuritySystem()
  const { data: devices } = useUnitDevicesQuery()
  const isOnline = useIsOnline()
  const open = useEffectEvent(() => navigate('SecurityAlert'))
  useEffect(() => {
    if (system?.status === 'triggered') open()
  }, [system, devices, isOnline])
}
