import { toDevice } from '@habitra/device-kit/fixtures'
import { toStorableCause, type Operator } from './temperatureCause'

const thermostat = (min?: number, max?: number) =>
  toDevice(
    'thermostat',
    {},
    {
      ui_control_options: [
        { name: 'min_cool_setpoint', value: min ?? 0 },
        { name: 'max_heat_setpoint', value: max ?? 0 },
      ],
    },
  )

test.each<[string, ReturnType<typeof thermostat>, 'celsius' | 'fahrenheit', [number, Operator], [number, Operator]]>([
  ['what a thermostat shows as 21.5 °C is not higher than that', thermostat(), 'celsius', [70.7, '>'], [71, '>']],
  ['an exact one is a whole degree Fahrenheit', thermostat(), 'celsius', [70.7, '=='], [71, '==']],
  ['nothing is above the highest temperature', thermostat(), 'fahrenheit', [90, '>'], [90, '==']],
  ['nor below the lowest one', thermostat(), 'celsius', [59, '<'], [59, '==']],
  ["the community's limits can be compared with", thermostat(65, 78), 'fahrenheit', [78, '>'], [78, '>']],
  ['but not passed', thermostat(65, 78), 'fahrenheit', [80, '>'], [78, '==']],
  ['a start below them goes inside', thermostat(65, 78), 'celsius', [60, '=='], [65, '==']],
  ['limits without a room between them do not count', thermostat(78, 62), 'fahrenheit', [70, '<'], [70, '<']],
])('%s', (_why, device, scale, [temperature, operator], stored) => {
  const cause = toStorableCause({ temperature, operator }, device, scale)
  expect([cause.temperature, cause.operator]).toEqual(stored)
})
