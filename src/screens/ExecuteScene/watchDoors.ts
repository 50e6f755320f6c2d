import { isLockJammed, isSameReading, type DeviceAttribute, type DeviceRecord } from '@habitra/device-kit'
import { getDeviceStateOptions } from '../../components/DeviceCards'
import { getFollowedDevice } from '../../hooks/devices'
import { devicesQueryKey, getUnitDevices } from '../../utils/devices'
import { hubQueryKey } from '../../utils/hubs'
import { client } from '../../utils/queryClient'
import type { Scene } from '../../utils/scenes'

export type DoorTrouble = 'jammed' | 'silent'

/**
 * The platform takes a scene without knowing what becomes of it, and its screen closes. Whoever plays "Good Night" counts on
 * a locked door. Called when the scene is sent, so that a slow reply hides no jam; returns a function for when it has been
 * taken. `onTrouble` gets the name of each door whose lock jams, at once, and of each that hasn't moved after the time
 * that its own card would give it. `otherUnitId` is the scene's unit where that isn't the current one.
 */
export function watchDoors({ device_states }: Scene, otherUnitId?: number) {
  const { lock, garageDoor } = getDeviceStateOptions('online')
  const limits: Record<string, number | undefined> = {
    entry_control: lock.timeout,
    garage_door_controller: garageDoor.timeout,
  }
  const doors = device_states.flatMap((state) => {
    const limit = limits[state.device_type]
    return limit === undefined ? [] : { ...state, limit, alarmBefore: readDoor(state).alarm }
  })
  if (otherUnitId && doors.length > 0) return watchFromAfar(doors, otherUnitId)
  return (onTrouble: TellOfTrouble) => doors.forEach((door) => watchDoor(door, onTrouble))
}

type State = Scene['device_states'][number]
type TellOfTrouble = (name: string, trouble: DoorTrouble) => void

/** The app hears nothing of other units: their doors are read at once, and again when their time is over. */
function watchFromAfar(doors: (State & { limit: number })[], unitId: number) {
  const read = () => getUnitDevices(unitId).catch(() => [])
  const reading = read()
  return (onTrouble: TellOfTrouble) =>
    doors.forEach((door) => {
      const look = async () => {
        const find = (devices: DeviceRecord[]) => devices.find(({ id }) => id === door.device_id)
        const before = readDoor(door, find(await reading))
        const { isJammed, alarm, reading: now } = readDoor(door, find(await read()))
        if (!before.reading) return
        if (isJammed && !isSameReading(alarm, before.alarm)) onTrouble(door.device_name, 'jammed')
        else if (isSilent(door, before.reading, now)) onTrouble(door.device_name, 'silent')
      }
      setTimeout(() => void look(), door.limit)
    })
}

const isSilent = ({ target_state }: State, before?: DeviceAttribute, now?: DeviceAttribute) =>
  now !== undefined && now.last_read_state !== target_state && isSameReading(now, before)

function watchDoor(door: State & { limit: number; alarmBefore?: DeviceAttribute }, onTrouble: TellOfTrouble) {
  const before = readDoor(door).reading
  let isOver = false
  const end = () => {
    isOver = true
    stopWatching()
    clearTimeout(timer)
  }
  const tellOfJam = () => {
    const { isJammed, alarm } = readDoor(door)
    // An old alarm stands until the lock moves again.
    if (isOver || !isJammed || isSameReading(alarm, door.alarmBefore)) return
    end()
    onTrouble(door.device_name, 'jammed')
  }
  const look = async () => {
    // Without the socket the app may not have heard of it yet.
    await client.invalidateQueries({ queryKey: devicesQueryKey })
    tellOfJam()
    if (isOver) return
    end()
    if (!isSilent(door, before, readDoor(door).reading)) return
    // A hub that has gone offline is the likely reason.
    void client.invalidateQueries({ queryKey: hubQueryKey })
    onTrouble(door.device_name, 'silent')
  }
  const stopWatching = client.getQueryCache().subscribe(tellOfJam)
  const timer = setTimeout(() => void look(), door.limit)
  tellOfJam()
}

function readDoor({ device_id, attribute }: State, device = getFollowedDevice(device_id)) {
  const attributes = device?.attributes
  const find = (wanted: string) => attributes?.find(({ name }) => name === wanted)
  return { reading: find(attribute), alarm: find('notifications'), isJammed: isLockJammed(attributes) }
}
