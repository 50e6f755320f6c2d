import type { DeviceRecord } from '@habitra/device-kit'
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
  const { data: system, refetch } = useSecuritySystem()
  const { data: devices } = useUnitDevicesQuery()
  const isOnline = useIsOnline()
  const open = useEffectEvent(() => navigate('SecurityAlert'))
  const askWhetherItLasts = useEffectEvent(() => void refetch())
  useEffect(() => {
    if (system?.status !== 'triggered') return
    open()
    askWhetherItLasts()
  }, [system, devices, isOnline])

  // The next regular read can be half a minute away, and the sensor has already told.
  const { data: noticed } = useUnitDevicesQuery({ select: getNoticed })
  const askForAlarm = useEffectEvent(() => {
    // Somebody else may have armed it since the last read.
    if (system?.enabled) void refetch()
  })
  useEffect(() => {
    if (noticed) askForAlarm()
  }, [noticed])
}

/** The sensors that report an open door or a motion. */
const getNoticed = (devices: DeviceRecord[]) =>
  devices
    .filter(({ attributes }) => attributes?.some(isAlarming))
    .map(({ id }) => id)
    .join()

const isAlarming = ({ name, last_read_state }: { name: string; last_read_state?: string | null }) =>
  ['contact_broken', 'motion_binary'].includes(name) && last_read_state === 'true'
