import { toAttributes } from '@habitra/device-kit/fixtures'
import type { DeviceAttributeUpdate } from '../utils/records'
import { updateDesiredAttributeValue, type DeviceAttributeValueUpdate } from './desiredAttributes'

const coolDown = { attributeName: 'cooling_setpoint', type: 'decrement' }
const heatUp = { attributeName: 'heating_setpoint', type: 'increment' }
const cool = (value: string) => ({ attributeName: 'cooling_setpoint', value })
const heat = (value: string) => ({ attributeName: 'heating_setpoint', value })

const usual = { cooling_setpoint: '74', heating_setpoint: '71' }
const limits = { auto_differential: '5', min_cool_setpoint: 60, max_heat_setpoint: '80' }

type Case = [string, Record<string, string>, DeviceAttributeValueUpdate[], string, Record<string, string | number>?]

test.each<Case>([
  ['a step moves the other setpoint along', usual, [heatUp], 'heating 72, cooling 75'],
  [
    'one that is far enough stays as somebody else may have set it',
    { ...usual, heating_setpoint: '60' },
    [coolDown],
    'cooling 73',
  ],
  ['quick steps add up', usual, [coolDown, coolDown], 'cooling 72, heating 69'],
  ['each setpoint stands once, the last step first', usual, [coolDown, coolDown, heatUp], 'heating 70, cooling 73'],
  ['cooling has a lowest value', usual, [cool('45')], 'cooling 50, heating 47'],
  ['heating has a highest one', { cooling_setpoint: '95', heating_setpoint: '90' }, [heatUp], 'heating 90'],
  ["the device's own limits hold", usual, [cool('62')], 'cooling 62, heating 57', limits],
  ["also the device's own highest", usual, [heat('85')], 'heating 80, cooling 85', limits],
  ['a limit that is no number is none', usual, [cool('45')], 'cooling 50, heating 47', { min_cool_setpoint: 'low' }],
  ['a highest of 0 is none', usual, [heatUp], 'heating 72, cooling 75', { max_heat_setpoint: 0 }],
  ['a device that only cools has one setpoint', { cooling_setpoint: '74' }, [coolDown], 'cooling 73'],
  [
    'a value wins over the word beside it',
    { level: '40' },
    [{ attributeName: 'level', value: '100', type: 'on' }],
    'level 100',
  ],
  [
    'other wishes stay',
    { ...usual, mode: 'heat' },
    [{ attributeName: 'mode', value: 'auto' }, coolDown],
    'mode auto, cooling 73, heating 70',
  ],
])('%s', (_why, states, updates, expected, options = {}) => {
  const controls = Object.entries(options).map(([name, value]) => ({ name, value }))
  const desired = updates.reduce<DeviceAttributeUpdate[] | undefined>(
    (list, update) => updateDesiredAttributeValue(update, toAttributes(states), list, controls),
    undefined,
  )
  expect(desired?.map(({ name, state }) => `${name.replace('_setpoint', '')} ${state}`).join(', ')).toBe(expected)
})

test('an attribute that the device lacks or never read is refused', () => {
  const update = { attributeName: 'level', value: '5' }
  expect(() => updateDesiredAttributeValue(update, toAttributes({}))).toThrow(
    'Attribute must currently exist on device',
  )
  expect(() => updateDesiredAttributeValue(update, toAttributes({ level: null }))).toThrow(
    'Attribute last_read_state cannot currently be null',
  )
})
