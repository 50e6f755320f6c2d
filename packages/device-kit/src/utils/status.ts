import { getDeviceAttribute } from './attributes'
import type { DeviceUIType } from './deviceType'
import type { DeviceAttribute } from './records'

/**
 * Words that every kind shares. "loading" comes from the state machine alone; "error", "online" and "tampered" are
 * given to badges by callers that know more than the attributes tell.
 */
export type CommonDeviceStatus =
  'error' | 'loading' | 'occupied' | 'offline' | 'online' | 'paused' | 'tampered' | 'unknown'

/** The words of each kind beside the common ones. */
export type DeviceKindStatus = {
  contactSensor: 'contact' | 'noContact'
  dimmer: 'on' | 'off'
  flowSensor: 'leakOpen' | 'noLeakOpen' | 'leakClosed' | 'noLeakClosed'
  garageDoor: 'open' | 'closed'
  leakSensor: 'leak' | 'noLeak'
  lock: 'locked' | 'unlocked' | 'jammed'
  motionSensor: 'motion' | 'noMotion'
  repeater: 'alert' | 'noAlert'
  shades: 'closed' | 'open25' | 'open50' | 'open75' | 'open100'
  siren: 'on' | 'off'
  switch: 'on' | 'off'
  thermostat: 'autoCool' | 'autoHeat' | 'autoIdle' | 'cool' | 'emergencyHeat' | 'fan' | 'heat' | 'off'
}

export type DeviceAlarmBadgeStatus = 'armed' | 'disarmed' | 'triggered'

/** Only a doorbell rings. */
export type DeviceRingBadgeStatus = 'idle' | 'motion' | 'ringing'

export type DeviceStatus =
  CommonDeviceStatus | DeviceKindStatus[DeviceUIType] | DeviceAlarmBadgeStatus | DeviceRingBadgeStatus

export type DeviceStatusInput = {
  attributes?: readonly DeviceAttribute[] | null
  isOnline?: boolean | null
  batteryLevel?: number | null
  paused?: boolean | null
  /** Above these a repeater raises its alert; in the units of its own readings. */
  maxHumidityAllowed?: number
  maxTemperatureAllowed?: number
  temperatureScale: 'fahrenheit' | 'celsius'
}

export type DeviceStatusConverter = (input: DeviceStatusInput) => DeviceStatus

type Attributes = DeviceStatusInput['attributes']

/** What holds for a device of any kind; nothing when its attributes have the say. */
export function deviceAttributesToStatus({
  attributes,
  paused,
  isOnline,
}: Omit<DeviceStatusInput, 'temperatureScale'>) {
  if (!isOnline) return 'offline'
  if (paused) return 'paused'
  if (attributes?.length === 0) return 'occupied'
  return undefined
}

export const deviceGarageDoorAttributesToStatus = converter((attributes) =>
  fromFlag('open', attributes, 'open', 'closed'),
)

export const deviceSirenAttributesToStatus = converter((attributes) =>
  fromFlag('siren_active', attributes, 'on', 'off'),
)

export const deviceContactSensorAttributesToStatus = converter((attributes) =>
  fromFlag('contact_broken', attributes, 'noContact', 'contact'),
)

export const deviceLeakSensorAttributesToStatus = converter((attributes) =>
  fromFlag('leak', attributes, 'leak', 'noLeak'),
)

export const deviceMotionSensorAttributesToStatus = converter((attributes) =>
  fromFlag('motion_binary', attributes, 'motion', 'noMotion'),
)

export const deviceSwitchAttributesToStatus = converter((attributes) => fromFlag('on', attributes, 'on', 'off'))

/** A jam outweighs the lock's last state, which no longer says whether the door is shut. */
export const deviceLockAttributesToStatus = converter((attributes) =>
  isLockJammed(attributes) ? 'jammed' : fromFlag('locked', attributes, 'locked', 'unlocked'),
)

export const isLockJammed = (attributes: Attributes) =>
  /^ALARM_TYPE_9_LEVEL_[012]$/.test(getDeviceAttribute('notifications', attributes) ?? '')

export const deviceDimmerAttributesToStatus = converter((attributes) => {
  const level = deviceDimmerAttributesToLevel(attributes)
  if (level === 0) return 'off'
  return level !== undefined && level > 0 && level <= 100 ? 'on' : 'unknown'
})

export const deviceDimmerAttributesToLevel = (attributes: Attributes) => getDeviceAttribute('level', attributes, Number)

/** Shades at 30 % show as a quarter open here, and as half open in a schedule: both are meant. */
export const deviceShadesAttributesToStatus = converter((attributes) => {
  const level = getDeviceAttribute('level', attributes, Number)
  if (level === undefined || Number.isNaN(level)) return 'unknown'
  if (level === 0) return 'closed'
  if (level <= 49) return 'open25'
  if (level <= 74) return 'open50'
  return level <= 99 ? 'open75' : 'open100'
})

export const deviceRepeaterAttributesToStatus = converter((attributes, limits) => {
  const { temperature, humidity } = deviceRepeaterAttributesToProperties(attributes)
  if (exceeds(temperature, limits.maxTemperatureAllowed) || exceeds(humidity, limits.maxHumidityAllowed)) return 'alert'
  return temperature && humidity ? 'noAlert' : 'unknown'
})

export const deviceRepeaterAttributesToProperties = (attributes: Attributes) => ({
  temperature: getDeviceAttribute('current_temp', attributes, Number),
  humidity: getDeviceAttribute('current_humidity', attributes, Number),
})

/** A reading or a limit of 0 counts as none. */
const exceeds = (reading: number | undefined, limit: number | undefined) => Boolean(reading && limit && reading > limit)

/** Neither away mode nor an empty record hides a leak: the valve has words of its own for all but "offline". */
export const deviceFlowSensorAttributesToStatus: DeviceStatusConverter = ({ attributes, isOnline }) => {
  if (!isOnline) return 'offline'
  const open = getDeviceAttribute('open', attributes)
  const leak = getDeviceAttribute('leak', attributes)
  if (!open || !leak) return 'unknown'
  if (leak === 'true') return open === 'true' ? 'leakOpen' : 'leakClosed'
  return open === 'true' ? 'noLeakOpen' : 'noLeakClosed'
}

export const deviceGarageDoorAttributesToDisabled = (attributes: Attributes) =>
  getDeviceAttribute('notifications', attributes) === 'disabled'

function converter(
  fromAttributes: (attributes: readonly DeviceAttribute[], input: DeviceStatusInput) => DeviceStatus,
): DeviceStatusConverter {
  return (input) =>
    deviceAttributesToStatus(input) ?? (input.attributes ? fromAttributes(input.attributes, input) : 'unknown')
}

function fromFlag(name: string, attributes: Attributes, whenTrue: DeviceStatus, whenFalse: DeviceStatus) {
  const state = getDeviceAttribute(name, attributes)
  if (state === 'true') return whenTrue
  return state === 'false' ? whenFalse : 'unknown'
}
