/*
 * Covers both ends of editing away mode: what `getInitialValues` puts into the editor and what
 * `getAwayModeValuesUpdate` leaves to be saved. Between them, `convertUpdateToList` gives the
 * values the list form of the stored settings.
 */
import { toDevice } from '@habitra/device-kit/fixtures'
import { convertUpdateToList, getAwayModeValuesUpdate, getInitialValues } from './record'

const thermostat = toDevice('thermostat', { mode: 'cool', cooling_setpoint: '76', heating_setpoint: '70' })

test.each([
  [
    'nothing saved: as the thermostat stands',
    undefined,
    { mode: 'cool', cooling_setpoint: '76', heating_setpoint: '70' },
  ],
  [
    'what was saved, without what this thermostat lacks',
    { mode: 'heat', heating_setpoint: '62', fan_mode: 'on' },
    { mode: 'heat', heating_setpoint: '62', cooling_setpoint: '76' },
  ],
])('the editor begins with %s', (_why, saved, values) => {
  // Without saved values `awayMode` is undefined, and the thermostat alone supplies the values.
  // With them, `fan_mode` drops out because this thermostat has no such attribute, and 76 is
  // filled in.
  const awayMode = saved && { settings: convertUpdateToList(saved) }
  expect(getInitialValues({ awayMode, thermostatData: thermostat })).toEqual(values)
})

test('an empty home is not heated by the emergency heat that happened to run', () => {
  const thermostatData = toDevice('thermostat', { mode: 'emergency_heat', heating_setpoint: '70' })
  expect(getInitialValues({ thermostatData }).mode).toBe('heat')
})

test.each([
  [
    'off needs no setpoint',
    { mode: 'off', heating_setpoint: '68', cooling_setpoint: '76', fan_mode: 'on' },
    { mode: 'off', fan_mode: 'on' },
  ],
  ['a missing one is filled in', { mode: 'heat', cooling_setpoint: '76' }, { mode: 'heat', heating_setpoint: '65' }],
  [
    'in the automatic mode both count',
    { mode: 'auto', heating_setpoint: '68' },
    { mode: 'auto', heating_setpoint: '68', cooling_setpoint: '75' },
  ],
])('%s', (_why, update, saved) => {
  // Only `auto` looks at these two flags. The 65 and 75 are the initial outcome values of a
  // thermostat.
  const present = { isCoolingSetpointPresent: true, isHeatingSetpointPresent: true }
  expect(getAwayModeValuesUpdate({ update, ...present })).toEqual(saved)
})
