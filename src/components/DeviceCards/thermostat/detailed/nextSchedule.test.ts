import { format } from 'date-fns/format'
import { language } from '../../../../bridges/language/fake'
import { objectToDeviceAttributesStringTargets } from '../../../../utils/automations'
import { emptySchedule } from '../../../../utils/automations/testSchedule'
import { getFormattedNextSchedule } from './nextSchedule'

const today = new Date(2025, 2, 3, 8)

const show = (
  states: Record<string, string>,
  { nextRun = new Date(2025, 2, 3, 9), temperatureScale }: { nextRun?: Date; temperatureScale?: 'celsius' } = {},
) =>
  getFormattedNextSchedule({
    nextSchedule: {
      ...emptySchedule,
      device_attribute_effects: objectToDeviceAttributesStringTargets(7, states),
      meta: { nextRun },
    },
    today,
    format,
    temperatureScale,
  })

test.each([
  ['heat', { mode: 'heat', heating_setpoint: '72' }, 'Heat to 72°, 9:00 AM', 'Heat to 22.0°, 9:00 AM'],
  [
    'auto, the lower one first',
    { mode: 'auto', heating_setpoint: '74', cooling_setpoint: '68' },
    'Auto 68°-74°, 9:00 AM',
    'Auto 20°-23.5°, 9:00 AM',
  ],
  ['a setpoint that is no number', { mode: 'cool', cooling_setpoint: 'low' }, 'Cool, 9:00 AM', 'Cool, 9:00 AM'],
  ['no mode', { cooling_setpoint: '70' }, '9:00 AM', '9:00 AM'],
])('%s', (_why, states, fahrenheit, celsius) => {
  expect(show(states)).toBe(fahrenheit)
  expect(show(states, { temperatureScale: 'celsius' })).toBe(celsius)
})

test('a run on another day says which, in the language of the app', () => {
  const states = { mode: 'cool', cooling_setpoint: '75' }
  const nextRun = new Date(2025, 2, 4, 18, 30)
  expect(show(states, { nextRun })).toBe('Cool to 75°, Tue 6:30 PM')
  language.state.tag = 'es-MX'
  expect(show(states, { nextRun })).toMatch(/^Enfriar a 75°, /)
})
