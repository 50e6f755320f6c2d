import { toDevice } from '@habitra/device-kit/fixtures'
import { objectToDeviceAttributes } from '../../utils/deviceEffects'
import { getOutcomeDescription, getTriggerDescription } from './descriptions'

const describeTrigger = (
  type: string,
  [attribute, operator, value]: readonly [string, string, string],
  temperatureScale: 'celsius' | 'fahrenheit' = 'fahrenheit',
) =>
  getTriggerDescription({
    cause: { device_id: 7, attribute, operator: operator as '==', value },
    device: toDevice(type, { [attribute]: value }, { name: 'Hall' }),
    temperatureScale,
  })

test.each([
  ['switch_binary', ['on', '==', 'false'], 'When Hall is set to Off'],
  ['switch_multilevel', ['level', '>', '50'], 'When Hall level is above 50%'],
  ['switch_multilevel', ['level', '!=', '50'], 'When Hall level Is 50%'],
  ['thermostat', ['current_temp', '<', '70.7'], 'When Hall temperature is below 71°'],
  ['entry_control', ['locked', '==', 'true'], 'When Hall is set to Locked'],
  ['shade_control', ['level', '<', '0'], 'When Hall is set to Closed'],
  ['shade_control', ['level', '>', '50'], 'When Hall Open is above 50%'],
  ['garage_door_controller', ['open', '==', 'true'], 'When Hall is set to Open'],
  ['sensor_notification', ['motion_binary', '==', 'true'], 'When Hall is set to Motion'],
  ['sensor_notification', ['contact_broken', '==', 'true'], 'When Hall is set to No Contact'],
  ['sensor_notification', ['leak', '==', 'true'], ''],
  ['siren', ['on', '==', 'true'], ''],
  ['window_opener', ['on', '==', 'true'], '-'],
] as const)('%s %j sets off: "%s"', (type, cause, text) => {
  expect(describeTrigger(type, cause)).toBe(text)
})

test('what has no device can not be described, and a temperature follows the scale', () => {
  expect(getTriggerDescription({ temperatureScale: 'fahrenheit' })).toBe('-')
  expect(describeTrigger('thermostat', ['current_temp', '==', '68'], 'celsius')).toBe('When Hall temperature Is 20°')
})

test.each([
  ['switch_binary', { on: true }, 'Set to on'],
  ['switch_multilevel', { level: 0 }, 'Turn off'],
  ['switch_multilevel', { level: 40 }, 'Turn on and dim to 40%'],
  ['switch_multilevel', { level: 100 }, 'Turn on'],
  ['entry_control', { locked: true }, 'Set to locked'],
  ['shade_control', { level: 0 }, 'Close'],
  ['shade_control', { level: 30 }, 'Open to 30%'],
  ['garage_door_controller', { open: false }, 'Closed'],
  ['thermostat', { mode: 'auto', heating_setpoint: 65, cooling_setpoint: 75 }, 'Auto mode between 18.5° and 24.0°'],
  ['thermostat', { mode: 'auto', heating_setpoint: 65 }, '-'],
  ['thermostat', { heating_setpoint: 68, mode: 'heat' }, 'Heat to 20.0°'],
  ['thermostat', { mode: 'off' }, 'Off Mode'],
  ['thermostat', { heating_setpoint: 68 }, '-'],
  ['siren', { on: true }, ''],
  ['switch_binary', {}, '-'],
])('%s set to %j: "%s"', (type, values, text) => {
  const effects = objectToDeviceAttributes(7, values)
  expect(getOutcomeDescription({ device: toDevice(type, {}), effects, temperatureScale: 'celsius' })).toBe(text)
})
