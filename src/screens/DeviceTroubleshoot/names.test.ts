import { getDeviceFriendlyModel } from './names'

test.each([
  ['a lock of the right maker, in any letter case', 'yrd256', 'entry_control', 'Yale'],
  ['another lock', undefined, 'entry_control', undefined],
  ['a thermostat', 'TH6320ZW2003', 'thermostat', 'Honeywell'],
  ['another thermostat', 'TH6320', 'thermostat', undefined],
  ['a sensor', undefined, 'sensor_notification', 'Sensor'],
  ['a device that the app does not know', undefined, 'window_opener', undefined],
])('%s goes by its maker', (_what, model, type, maker) => {
  expect(getDeviceFriendlyModel(model, type)).toBe(maker)
})
