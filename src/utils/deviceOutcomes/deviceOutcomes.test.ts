/*
 * Covers the way of an outcome through the app: its first values, the text effects it is stored
 * as, reading these back, dropping what a thermostat's mode can't use, and showing the result in
 * words or on a device. Values become text in `objectToDeviceAttributes` and get their types again
 * in `convertEffectsToAttributes`, so several tests send plain records through the first to get
 * realistic effects.
 */
import { toAttributes, toDevice } from '@habitra/device-kit/fixtures'
import { objectToDeviceAttributes } from '../deviceEffects'
import {
  convertEffectsToAttributes,
  getHumanReadableDeviceOutcome,
  getInitialDeviceOutcomeAttributes,
  removeIrrelevantAttributeEffects,
  toOutcomeDevice,
} from '.'

/**
 * One is a number and the other a text on purpose: descriptions have to cope with both.
 */
const setpoints = { cooling_setpoint: 75, heating_setpoint: '65' }

// Celsius is shown in half degrees: 65 °F is 18.33 °C and reads 18.5°, 75 °F is 23.89 °C and reads
// 24.0°. A siren has no rules, so its text is empty. The null state of the garage door has to
// count as missing, since `describeFlag` would call any other value that isn't true closed.
test.each([
  ['thermostat', { mode: 'auto', ...setpoints }, 'fahrenheit', 'Auto Mode between 75° and 65°'],
  ['thermostat', { mode: 'auto', ...setpoints }, 'celsius', 'Auto Mode between 24.0° and 18.5°'],
  ['thermostat', { mode: 'heat', ...setpoints }, 'fahrenheit', 'Heat Mode 65°'],
  ['thermostat', { mode: 'emergency_heat' }, 'fahrenheit', 'Off Mode'],
  ['switch_multilevel', { level: 0 }, 'fahrenheit', 'Off'],
  ['switch_multilevel', { level: '45' }, 'fahrenheit', 'Set to 45%'],
  ['shade_control', toAttributes({ level: '50' }), 'fahrenheit', 'Open to 50%'],
  ['entry_control', { locked: false }, 'fahrenheit', 'Unlocked'],
  ['garage_door_controller', toAttributes({ open: null }), 'fahrenheit', ''],
  ['sensor_notification', toAttributes({ contact_broken: 'true' }), 'fahrenheit', 'No Contact'],
  ['siren', { on: true }, 'fahrenheit', ''],
] as const)('%s %j in %s: "%s"', (type, outcome, scale, text) => {
  expect(getHumanReadableDeviceOutcome(type, outcome, scale)).toBe(text)
})

test("a new outcome keeps doors closed and starts within the community's limits", () => {
  expect(getInitialDeviceOutcomeAttributes('entry_control', false)).toEqual({ locked: true })
  expect(getInitialDeviceOutcomeAttributes('garage_door_controller', false)).toEqual({ open: false })
  const ui_control_options = [
    { name: 'min_cool_setpoint', value: 78 },
    { name: 'max_heat_setpoint', value: '62' },
  ]
  // The limits win over the starting 75 and 65: the larger of 75 and 78 for cooling, the smaller
  // of 65 and 62 for heating.
  expect(getInitialDeviceOutcomeAttributes('thermostat', true, { ui_control_options })).toMatchObject({
    cooling_setpoint: 78,
    heating_setpoint: 62,
  })
})

test('a new outcome sets the fan only where the thermostat has one', () => {
  const start = (states: Record<string, string>) =>
    getInitialDeviceOutcomeAttributes('thermostat', true, { attributes: toAttributes(states) })
  // The fan starts at "auto" whatever the device reports; its "on" only proves that there is a
  // fan.
  expect(start({ mode: 'heat', fan_mode: 'on' })).toHaveProperty('fan_mode', 'auto')
  expect(start({ mode: 'heat' })).not.toHaveProperty('fan_mode')
})

test('stored outcomes are read by what their attributes hold', () => {
  const read = (states: Record<string, string>) => convertEffectsToAttributes(objectToDeviceAttributes(7, states))
  expect(read({ locked: 'true' })).toEqual({ locked: true })
  // Text turns into a number only for the attributes listed in `numericAttributes`, of which
  // `level` is one.
  expect(read({ level: '40' })).toEqual({ level: 40 })
  // A setpoint that nobody chose would be stored with the next change.
  expect(read({ heating_setpoint: '72' })).toEqual({ heating_setpoint: 72 })
})

// With no mode among the effects nothing tells which setpoint is unused, so both stay. The
// measured `current_temp` is dropped in every case.
test.each([
  ['off', ['mode']],
  ['cool', ['mode', 'cooling_setpoint', 'fan_mode']],
  ['auto', ['mode', 'cooling_setpoint', 'heating_setpoint', 'fan_mode']],
  [undefined, ['cooling_setpoint', 'heating_setpoint', 'fan_mode']],
])('a thermostat in the mode %s is sent %j', (mode, kept) => {
  // An undefined mode spreads to nothing, so that case has no mode effect at all rather than one
  // with the text "undefined".
  const values = { ...(mode && { mode }), ...setpoints, current_temp: 70, fan_mode: 'auto' }
  const effects = removeIrrelevantAttributeEffects(objectToDeviceAttributes(7, values))
  expect(effects.map(({ attribute }) => attribute)).toEqual(kept)
})

test('a device that is offline and in away mode can be given an outcome, which it shows', () => {
  const device = toDevice(
    'thermostat',
    { operating_state: 'idle', mode: 'off', cooling_setpoint: '74' },
    { online: false, paused: true },
  )
  const shown = toOutcomeDevice(device, { mode: 'cool', heating_setpoint: 65 })
  expect(shown).toMatchObject({ online: true, paused: false })
  // The heating setpoint is missing because only attributes that the device already has are
  // changed. Cooling keeps its 74, as the outcome doesn't mention it, and the operating state is
  // replaced in its old place.
  expect(shown.attributes?.map(({ name, last_read_state: state }) => [name, state])).toEqual([
    ['operating_state', 'cooling'],
    ['mode', 'cool'],
    ['cooling_setpoint', '74'],
  ])
})
