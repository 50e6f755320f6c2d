import { isSameReading } from '@habitra/device-kit'
import { getDeviceStateOptions } from '../../components/DeviceCards'
import { getFollowedDevice } from '../../hooks/devices'
import { devicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import type { Scene } from '../../utils/scenes'

/**
 * The platform takes a scene without knowing what becomes of it, and its screen closes. Whoever plays "Good Night" counts on
 * a locked door: `onSilent` gets the name of each that hasn't moved after the time that its own card would give it.
 */
export function watchDoors({ device_states }: Scene, onSilent: (name: string) => void) {
  const { lock, garageDoor } = getDeviceStateOptions('online')
  const limits: Record<string, number | undefined> = {
    entry_control: lock.timeout,
    garage_door_controller: garageDoor.timeout,
  }
  for (const { device_id, device_name, device_type, attribute, target_state } of device_states) {
    const limit = limits[device_type]
    if (limit === undefined) continue
    const getReading = () => getFollowedDevice(device_id)?.attributes?.find(({ name }) => name === attribute)
    const before = getReading()
    const look = async () => {
      // Without the socket the app may not have heard of it yet.
      await client.invalidateQueries({ queryKey: devicesQueryKey })
      const reading = getReading()
      if (reading && reading.last_read_state !== target_state && isSameReading(reading, before)) onSilent(device_name)
    }
    setTimeout(() => void look(), limit)
  }
}
