/*
 * Makes the devices of the seeded homes from a table of kinds. Each kind gives a type, a label and
 * everyday states, and `createDevice` turns it into a full record with an id, a name and optional
 * changes. Two lists are fixed and written by hand, while `manyDevices` repeats the table for as
 * many devices as asked. The kinds are shared constants, so `createDevice` clones what it takes
 * from them.
 */
import type { Device, SettingName } from '../sections/devices'
import type { DeviceType } from '../sections/deviceTypes'
import { daysAgo, hoursAgo } from './dates'

/**
 * What the devices of one kind have in common; id and name come with each device.
 */
type Kind = {
  type: DeviceType
  /** What it is called when there are many of them. */
  label: string
  /**
   * By attribute name. Numbers and booleans are strings here too, as in `'74'` and `'false'`.
   */
  states: Record<string, string>
  /**
   * Fields that replace the defaults of `createDevice`, such as the model or the battery.
   */
  more?: Partial<Device>
}

/**
 * Wraps each number in an array: `{ temperature_scale: 1 }` becomes one entry with that name and
 * the value `[1]`. The cast is needed because `Object.entries` types its keys as plain strings.
 */
const settings = (values: Partial<Record<SettingName, number>>) =>
  Object.entries(values).map(([name, value]) => ({ name: name as SettingName, value: [value] }))

/** All kinds that the app has a card for, in their everyday state. */
const kinds = {
  lock: {
    type: 'entry_control',
    label: 'Lock',
    states: { locked: 'true', notifications: '' },
    more: { model: 'YRD256', battery_powered: true, battery_level: 82 },
  },
  thermostat: {
    type: 'thermostat',
    label: 'Thermostat',
    states: {
      mode: 'cool',
      fan_mode: 'auto',
      heating_setpoint: '68',
      cooling_setpoint: '74',
      current_temp: '73',
      current_humidity: '41',
      operating_state: 'idle',
      supported_modes: 'heat,cool,auto,off,emergency_heat',
    },
    more: {
      model: 'TH6320ZW2003',
      configuration: settings({ temperature_scale: 1 }),
      ui_control_options: [
        { name: 'min_cool_setpoint', value: 60 },
        { name: 'max_heat_setpoint', value: 85 },
        { name: 'auto_differential', value: 3 },
      ],
    },
  },
  switch: { type: 'switch_binary', label: 'Light', states: { on: 'false' } },
  dimmer: { type: 'switch_multilevel', label: 'Dimmer', states: { level: '40' } },
  shade: { type: 'shade_control', label: 'Shade', states: { level: '100' } },
  garageDoor: { type: 'garage_door_controller', label: 'Garage Door', states: { open: 'false' } },
  motion: {
    type: 'sensor_notification',
    label: 'Motion Sensor',
    states: { motion_binary: 'false' },
    more: { battery_powered: true, battery_level: 64 },
  },
  leak: {
    type: 'sensor_notification',
    label: 'Leak Sensor',
    states: { leak: 'false' },
    more: { battery_powered: true, battery_level: 91 },
  },
  contact: {
    type: 'sensor_notification',
    label: 'Door Sensor',
    states: { contact_broken: 'false' },
    more: { battery_powered: true, battery_level: 77 },
  },
  waterValve: { type: 'sensor_flow', label: 'Water Valve', states: { open: 'true', leak: 'false' } },
  siren: { type: 'siren', label: 'Siren', states: { siren_active: 'false' } },
  repeater: { type: 'repeater_slave', label: 'Room Sensor', states: { current_temp: '72', current_humidity: '43' } },
} satisfies Record<string, Kind>

/**
 * Later values win: first the defaults, then those of the kind, then the changes. The Studio Door
 * thus has a battery level of 12 instead of 82 but keeps the model of its kind. Whole fields are
 * replaced, so the `configuration` given to Upstairs drops the temperature scale of the thermostat
 * kind. Each state becomes an attribute last read two hours ago, with nothing pending.
 */
const createDevice = (
  id: number,
  name: string,
  { type, states, more }: Kind,
  changes: Partial<Device> = {},
): Device => ({
  id,
  name,
  type,
  unit_room: { id: 1 },
  inserted_at: daysAgo(200),
  online: true,
  paused: false,
  battery_powered: false,
  disable_automations: false,
  disable_schedules: false,
  attributes: Object.entries(states).map(([attribute, state]) => ({
    name: attribute,
    state,
    last_read_at: hoursAgo(2),
    pending_state: null,
  })),
  configuration: [],
  ui_control_options: [],
  // Each device has its own settings, in each world.
  ...structuredClone({ ...more, ...changes }),
})

/**
 * Built once, when the module loads; `createDevice` clones it for the device.
 */
const displaySettings = settings({
  led_brightness: 80,
  inactive_led_brightness: 20,
  display_timeout: 5,
  display_scale: 1,
})

/**
 * Scenes, automations, activity and door codes refer to these ids, so a device can be added but
 * not renumbered without changing them as well.
 */
export const everythingDevices = () => [
  createDevice(2001, 'Front Door', kinds.lock),
  createDevice(2002, 'Living Room', kinds.thermostat),
  createDevice(2003, 'Kitchen Lights', kinds.switch),
  createDevice(2004, 'Bedroom Lamp', kinds.dimmer),
  createDevice(2005, 'Living Room Shade', kinds.shade),
  createDevice(2006, 'Balcony Door', kinds.contact),
  createDevice(2007, 'Hallway', kinds.motion),
  createDevice(2008, 'Bathroom', kinds.leak),
]

/** Every kind at least once, some two or three times. */
export const manyKindsOfDevices = () => [
  createDevice(3101, 'Front Door', kinds.lock),
  createDevice(3102, 'Studio Door', kinds.lock, { battery_level: 12 }),
  createDevice(3103, 'Upstairs', kinds.thermostat, { model: 'ZTS-500', configuration: displaySettings }),
  createDevice(3104, 'Downstairs', kinds.thermostat),
  createDevice(3105, 'Kitchen Lights', kinds.switch),
  createDevice(3106, 'Porch Light', kinds.switch),
  createDevice(3107, 'Desk Fan', kinds.switch),
  createDevice(3108, 'Dining Room', kinds.dimmer),
  createDevice(3109, 'Bedroom Lamp', kinds.dimmer),
  createDevice(3110, 'Bedroom Shade', kinds.shade),
  createDevice(3111, 'Garage', kinds.garageDoor),
  createDevice(3112, 'Stairs', kinds.motion),
  createDevice(3113, 'Laundry', kinds.leak),
  createDevice(3114, 'Back Door', kinds.contact),
  createDevice(3115, 'Studio Window', kinds.contact),
  createDevice(3116, 'Main Valve', kinds.waterValve),
  createDevice(3117, 'Hall Siren', kinds.siren),
  createDevice(3118, 'Nursery', kinds.repeater),
]

/**
 * Goes through the 12 kinds in turn and numbers each round. Index 0 is `Lock 1` with id 20001,
 * index 11 is `Room Sensor 1`, and index 12 is `Lock 2` with id 20013. A count of 0 gives an empty
 * list.
 */
export const manyDevices = (count: number) => {
  const all = Object.values<Kind>(kinds)
  return Array.from({ length: count }, (_, index) => {
    // The remainder always falls inside the list, so the fallback is never used; it only settles
    // the type.
    const kind = all[index % all.length] ?? kinds.lock
    return createDevice(20_001 + index, `${kind.label} ${Math.floor(index / all.length) + 1}`, kind)
  })
}
