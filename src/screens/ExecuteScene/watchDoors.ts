import { isLockJammed, isSameReading } from '@habitra/device-kit'
import { getDeviceStateOptions } from '../../components/DeviceCards'
import { getFollowedDevice } from '../../hooks/devices'
import { devicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import type { Scene } from '../../utils/scenes'

type DoorTrouble = 'jammed' | 'silent'

/**
 * The platform takes a scene without knowing what becomes of it, and its screen closes. Whoever plays "Good Night" counts on
 * a locked door: `onTrouble` gets the name of each whose lock jams, at once, and of each that hasn't moved after the time
 * that its own card would give it.
 */
export function watchDoors({ device_states }: Scene, onTrouble: (name: string, trouble: DoorTrouble) => void) {
  const { lock, garageDoor } = getDeviceStateOptions('online')
  const limits: Record<string, number | undefined> = {
    entry_control: lock.timeout,
    garage_door_controller: garageDoor.timeout,
  }
  for (const { device_id, device_name, device_type, attribute, target_state } of device_states) {
    const limit = limits[device_type]
    if (limit === undefined) continue
    const getAttributes = () => getFollowedDevice(device_id)?.attributes
    const getReading = (wanted: string) => getAttributes()?.find(({ name }) => name === wanted)
    const before = getReading(attribute)
    const alarmBefore = getReading('notifications')

    // An old alarm stands until the lock moves again.
    const isJammed = () => isLockJammed(getAttributes()) && !isSameReading(getReading('notifications'), alarmBefore)
    const stopWatching = client.getQueryCache().subscribe(() => {
      if (!isJammed()) return
      stopWatching()
      clearTimeout(timer)
      onTrouble(device_name, 'jammed')
    })
    const look = async () => {
      // Without the socket the app may not have heard of it yet.
      await client.invalidateQueries({ queryKey: devicesQueryKey })
      stopWatching()
      const reading = getReading(attribute)
      if (!isJammed() && reading && reading.last_read_state !== target_state && isSameReading(reading, before))
        onTrouble(device_name, 'silent')
    }
    const timer = setTimeout(() => void look(), limit)
  }
}
