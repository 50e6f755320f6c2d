import type { DeviceAttribute, DeviceRecord } from './records'

/**
 * A kind added here doesn't compile until each table knows it, from its words and pictures to what scenes can make of it.
 * Its card and controls follow from these rows: `dimmer` is the model for a kind whose attribute `level` goes from 0 to
 * 100, `switch` for one with commands.
 */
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
 * The kind of a device, by the platform's type. Undefined for the types that have no card, and for a sensor that reports
 * nothing known.
 */
export function toDeviceKind(type: string, attributes?: Attributes): DeviceUIType | undefined {
  if (type !== 'sensor_notification') return kindsByType.get(type)
  const sensor = deviceToSensorType(attributes)
  return sensor && sensorKinds[sensor]
}

/** The same for a device that is known to have a kind. Throws for any other. */
export function getDeviceType(type: string, attributes?: Attributes): DeviceUIType {
  const kind = toDeviceKind(type, attributes)
  if (!kind) throw new Error(type === 'sensor_notification' ? 'invalid sensor type' : 'invalid device type')
  return kind
}

/** The same for lists, which leave out a device that has no kind: the console hears of it. */
export function findDeviceType({ id, type, attributes }: Pick<DeviceRecord, 'id' | 'type' | 'attributes'>) {
  const kind = toDeviceKind(type, attributes)
  if (!kind) console.warn(`[devices] no card for device ${id} of type ${type}`)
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

const sensorKinds = {
  leak: 'leakSensor',
  motion: 'motionSensor',
  contact: 'contactSensor',
} as const satisfies Record<DeviceSensorType, DeviceUIType>

type OwnType = Exclude<DeviceUIType, (typeof sensorKinds)[DeviceSensorType]>

/** The platform's type for each kind that has one to itself. */
const types = {
  dimmer: 'switch_multilevel',
  flowSensor: 'sensor_flow',
  garageDoor: 'garage_door_controller',
  lock: 'entry_control',
  repeater: 'repeater_slave',
  shades: 'shade_control',
  siren: 'siren',
  switch: 'switch_binary',
  thermostat: 'thermostat',
} as const satisfies Record<OwnType, string>

/** The types, as the platform names them, of the devices that have a kind. */
export type DeviceType = (typeof types)[OwnType] | 'sensor_notification'

/** A table over these types that can be asked for any other, too: a device's type is text from the platform. */
export type ByDeviceType<Value> = Record<DeviceType, Value> & Partial<Record<string, Value>>

const kindsByType = new Map<string, OwnType>((Object.keys(types) as OwnType[]).map((kind) => [types[kind], kind]))
