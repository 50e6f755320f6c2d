import { toAttributes } from '@habitra/device-kit/fixtures'
import { deviceDesiredAttributesMergeToAttributes } from './attributes'
import { getDeviceType } from './deviceType'

test('a notification sensor is what its attributes say, whatever they read', () => {
  const kindOf = (...names: string[]) =>
    getDeviceType('sensor_notification', toAttributes(Object.fromEntries(names.map((name) => [name, null]))))
  expect(kindOf('leak', 'motion_binary')).toBe('motionSensor')
  expect(kindOf('battery', 'leak')).toBe('leakSensor')
  expect(kindOf('contact')).toBe('contactSensor')
  expect(kindOf('contact_broken')).toBe('contactSensor')
  expect(() => kindOf()).toThrow('invalid sensor type')
})

test('a type without a card is refused', () => {
  expect(getDeviceType('entry_control')).toBe('lock')
  for (const type of ['sensor_multilevel', 'Thermostat', 'constructor']) {
    expect(() => getDeviceType(type)).toThrow('invalid device type')
  }
})

test('a wish replaces a reading, the first one of a name wins, and none adds an attribute', () => {
  const merged = deviceDesiredAttributesMergeToAttributes({
    currentAttributes: toAttributes({ level: '0', on: 'true' }),
    desiredAttributes: [
      { name: 'level', state: '40' },
      { name: 'level', state: '60' },
      { name: 'mode', state: 'heat' },
    ],
  })
  expect(merged).toEqual(toAttributes({ level: '40', on: 'true' }))
})
