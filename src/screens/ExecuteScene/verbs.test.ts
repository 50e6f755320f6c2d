import { deviceStateAttributesToHumanReadableVerb } from './verbs'

const state = (device_id: number, device_type: string, attribute: string, target_state: string) => ({
  device_id,
  device_type,
  device_name: `Device ${device_id}`,
  attribute,
  target_state,
})

test('each device has one line, in the order of their ids and in the resident’s scale', () => {
  const states = [
    state(12, 'thermostat', 'mode', 'auto'),
    state(5, 'entry_control', 'locked', 'true'),
    state(12, 'thermostat', 'heating_setpoint', '65'),
    state(12, 'thermostat', 'cooling_setpoint', '75'),
    state(7, 'siren', 'siren_active', 'true'),
    state(8, 'switch_binary', 'on', 'false'),
    state(9, 'shade_control', 'level', '40'),
    state(10, 'garage_door_controller', 'open', 'true'),
  ]
  const verbs = (scale: 'fahrenheit' | 'celsius') =>
    deviceStateAttributesToHumanReadableVerb(states, scale).map(({ verb }) => verb)
  expect(verbs('fahrenheit')).toEqual(['LOCKING', '', 'TURNING OFF', 'OPENING TO 40%', 'OPENING', 'AUTO 65° - 75°'])
  expect(verbs('celsius').at(-1)).toBe('AUTO 18.5° - 24.0°')
})
