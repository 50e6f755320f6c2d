import type { DeviceAttribute } from '../utils/records'
import {
  deviceThermostatAttributesToFanMode,
  deviceThermostatAttributesToOperatingState,
  deviceThermostatAttributesToProperties,
  deviceThermostatAttributesToStatus,
  deviceThermostatDesiredToOperatingState,
  deviceThermostatSetpointsToModes,
} from './converters'

const attributes = (states: Record<string, string>): DeviceAttribute[] =>
  Object.entries(states).map(([name, last_read_state], id) => ({
    id,
    remote_id: name,
    name,
    last_read_state,
    last_read_state_changed_at: null,
    pending_state: null,
    pending_state_requested_at: null,
  }))

const auto = { mode: 'auto', cooling_setpoint: '74', heating_setpoint: '68' }

test.each([
  ['at its setpoint it rests', { mode: 'heat', current_temp: '68', heating_setpoint: '68' }, 'idle', 'heat'],
  ['between its setpoints it rests', { ...auto, current_temp: '70' }, 'idle', 'autoIdle'],
  ['too warm comes first', { ...auto, heating_setpoint: '80', current_temp: '76' }, 'cooling', 'autoCool'],
  ['without a temperature nobody knows', auto, undefined, 'unknown'],
  ['off with the fan on', { mode: 'off', fan_mode: 'on', operating_state: 'idle' }, 'idle', 'fan'],
  ['off, the fan by its own word', { mode: 'off', fan_mode: 'on_low', operating_state: 'fan_only' }, 'fan_only', 'fan'],
  ['off with the fan circulating', { mode: 'off', fan_mode: 'circulation' }, 'idle', 'autoIdle'],
  [
    'a stage of emergency heat',
    { mode: 'emergency_heat', operating_state: 'aux_heat_stage_2' },
    'emergency_heating',
    'emergencyHeat',
  ],
  [
    'emergency heat that is yet to come',
    { mode: 'emergency_heat', operating_state: 'pending_heat' },
    'pending_heat',
    'emergencyHeat',
  ],
  ['a second stage', { ...auto, operating_state: 'heating_stage_2' }, 'heating_stage_2', 'autoHeat'],
  ['a word of its own', { mode: 'cool', operating_state: 'venting' }, 'venting', 'venting'],
])('%s', (_why, states, operatingState, status) => {
  expect(deviceThermostatAttributesToOperatingState(attributes(states))).toBe(operatingState)
  expect(
    deviceThermostatAttributesToStatus({
      attributes: attributes(states),
      isOnline: true,
      temperatureScale: 'fahrenheit',
    }),
  ).toBe(status)
})

test.each([
  ['a new setpoint counts before the device says so', { desiredHeatingSetpoint: 70 }, 'heating'],
  ['a new mode, too', { desiredMode: 'off' }, 'idle'],
  ['a mode that tells nothing leaves the report', { desiredMode: 'eco' }, 'fan_only'],
  ['nothing pending', {}, 'fan_only'],
])('in flight: %s', (_why, desired, state) => {
  const current = { temperature: 65, heatingSetpoint: 60, mode: 'heat', operatingState: 'fan_only' }
  expect(deviceThermostatDesiredToOperatingState({ ...current, ...desired })).toBe(state)
})

test.each([
  ['0', '75', ['auto', 'cool', 'heat', 'off']],
  ['warm', '75', ['cool', 'off']],
  ['68', '', ['heat', 'off']],
  ['0', '', undefined],
])('setpoints of "%s" and "%s" leave the modes %p', (heating, cooling, modes) => {
  const toNumber = (text: string) => (text ? Number(text) : undefined)
  const setpoints = { heatingSetpoint: toNumber(heating), coolingSetpoint: toNumber(cooling) }
  expect(deviceThermostatSetpointsToModes(setpoints)).toEqual(modes)
})

test('a fan mode that nobody knows is none', () => {
  expect(deviceThermostatAttributesToFanMode(attributes({ fan_mode: 'on_high' }))).toBe('on')
  expect(deviceThermostatAttributesToFanMode(attributes({ fan_mode: 'turbo' }))).toBeUndefined()
})

test('a reading that is no number is none', () => {
  const states = { current_temp: 'null', current_humidity: '45' }
  expect(deviceThermostatAttributesToProperties(attributes(states))).toEqual({ humidity: 45 })
})
