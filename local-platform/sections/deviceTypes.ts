/*
 * Says for each type of device what the activity calls it and which of its attributes can be set
 * to what. The entries of writable are checks, which checkState in devices.ts looks up by
 * attribute name and runs on the wanted state. A type with an empty writable therefore takes no
 * command.
 */
import { oneOf, text, type Check } from '../check'

export const yesOrNo = oneOf('true', 'false')
/**
 * "7", "70" and "100" pass; "07" and "101" don't.
 */
export const level = text({ matching: /^(\d|[1-9]\d|100)$/, as: 'a whole number from 0 to 100, as text' })
/**
 * Neither sign, fraction nor leading zero: "68" passes, "068" and "68.5" don't.
 */
const degrees = text({ matching: /^(0|[1-9]\d*)$/, as: 'whole degrees, as text' })

interface Type {
  /** What the activity calls such a device. By this name the app finds the picture of an event. */
  kind: string
  /** What can be set on it, and to what. */
  writable: Record<string, Check<string>>
}

const types = {
  entry_control: { kind: 'lock', writable: { locked: yesOrNo } },
  thermostat: {
    kind: 'thermostat',
    writable: {
      mode: oneOf('heat', 'cool', 'auto', 'off', 'emergency_heat'),
      fan_mode: oneOf('on', 'auto'),
      heating_setpoint: degrees,
      cooling_setpoint: degrees,
    },
  },
  switch_binary: { kind: 'switch', writable: { on: yesOrNo } },
  switch_multilevel: { kind: 'dimmer', writable: { level } },
  shade_control: { kind: 'shade', writable: { level } },
  garage_door_controller: { kind: 'garage', writable: { open: yesOrNo } },
  sensor_notification: { kind: 'sensor_notification', writable: {} },
  sensor_flow: { kind: 'sensor_flow', writable: { open: yesOrNo } },
  siren: { kind: 'siren', writable: {} },
  repeater_slave: { kind: 'repeater_slave', writable: {} },
  sensor_alarm: { kind: 'sensor_alarm', writable: {} },
  sensor_multilevel: { kind: 'sensor_multilevel', writable: {} },
  network_extender: { kind: 'network_extender', writable: {} },
} satisfies Record<string, Type>

/**
 * Follows the keys of the table, which satisfies keeps exact; annotating the table as a Record of
 * string would widen this to string.
 */
export type DeviceType = keyof typeof types
export const deviceTypes: Record<DeviceType, Type> = types
