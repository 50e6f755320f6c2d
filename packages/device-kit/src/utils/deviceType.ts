import type { DeviceAttribute, DeviceRecord } from './records'

export type DeviceUIType =
  | 'contactSensor'
  | 'dimmer'
  | 'flowSensor'
  | 'garageDoor'
  | 'leakSensor'
  | 'lock'
  | 'motionSensor'
  | 'repeater'
  | 'shades'
  | 'siren'
  | 'switch'
  | 'thermostat'

export type DeviceSensorType = 'motion' | 'leak' | 'contact'

type Attributes = readonly DeviceAttribute[] | null | undefined

/**
 * The kind of a device, by the platform's type. Throws for the types that have no card, and for a sensor that reports
 * nothing known: whoever can meet such a device leaves it out.
 */
export function getDeviceType(type: string, attributes?: Attributes): DeviceUIType {
  if (type === 'sensor_notification') {
    const sensor = deviceToSensorType(attributes)
    if (!sensor) throw new Error('invalid sensor type')
    return sensorKinds[sensor]
  }
  const kind = kinds.get(type)
  if (!kind) throw new Error('invalid device type')
  return kind
}

/** What a notification sensor watches for, told by the names of its attributes alone. */
export function deviceToSensorType(attributes: Attributes): DeviceSensorType | undefined {
  const has = (name: string) => attributes?.some((attribute) => attribute.name === name)
  if (has('motion_binary')) return 'motion'
  if (has('leak')) return 'leak'
  if (has('contact') || has('contact_broken')) return 'contact'
  return undefined
}

export const useDeviceUIType = ({ type, attributes }: Pick<DeviceRecord, 'type' | 'attributes'>) =>
  getDeviceType(type, attributes)

const kinds = new Map<string, DeviceUIType>([
  ['switch_multilevel', 'dimmer'],
  ['garage_door_controller', 'garageDoor'],
  ['entry_control', 'lock'],
  ['repeater_slave', 'repeater'],
  ['shade_control', 'shades'],
  ['siren', 'siren'],
  ['switch_binary', 'switch'],
  ['thermostat', 'thermostat'],
  ['sensor_flow', 'flowSensor'],
])

const sensorKinds: Record<DeviceSensorType, DeviceUIType> = {
  leak: 'leakSensor',
  motion: 'motionSensor',
  contact: 'contactSensor',
}
