/*
 * Turns a thermostat's mode and setpoints into text in the scale asked for: as a state, as a
 * trigger, as an outcome and as a run. Setpoints come in degrees Fahrenheit and go through
 * `convertAttributeToTemperature`, which gives an empty text for what is no number. The mode then
 * picks the phrase, and with it the setpoints that are filled in.
 */
import { FAHRENHEIT } from '@habitra/formatters'
import { device as texts } from '../../strings'
import { localeStrings } from '../strings'
import { convertAndRoundTemperature, convertAttributeToTemperature } from '../temperature'
import { compares, say, type OutcomeRules } from './rules'

export const thermostat: OutcomeRules = {
  kind: 'thermostat',
  // Both depend on the single thermostat: `useInitialTriggerState` and `getInitialDeviceOutcomeAttributes` ask it.
  firstTrigger: {},
  firstOutcome: {},
  describe: ({ mode, cooling_setpoint, heating_setpoint }, scale) => {
    const { heat_mode, cool_mode, off_mode } = texts.localeStrings
    const cooling = convertAttributeToTemperature(cooling_setpoint, scale)
    const heating = convertAttributeToTemperature(heating_setpoint, scale)
    if (mode === undefined) {
      // Without a mode each setpoint speaks for itself. An unreadable one is empty and is filtered
      // out, so that no stray comma is left.
      const setpoints = [heating && say('thermostat_heat', heating), cooling && say('thermostat_cool', cooling)]
      return setpoints.filter(Boolean).join(', ')
    }
    if (mode === 'auto') return say('auto_mode_range', cooling, heating)
    if (mode === 'heat') return `${heat_mode} ${heating}°`
    return mode === 'cool' ? `${cool_mode} ${cooling}°` : off_mode
  },
  describeTrigger: (trigger) => {
    // The value of the cause counts as Fahrenheit: 68 becomes 20 for a trigger in Celsius.
    const degrees = convertAndRoundTemperature(Number(trigger.cause.value), FAHRENHEIT, trigger.temperatureScale)
    return compares(trigger, localeStrings.temperature, `${degrees}°`)
  },
  describeOutcome: ({ mode, heating_setpoint, cooling_setpoint }, scale) => {
    const heating = convertAttributeToTemperature(heating_setpoint, scale)
    const cooling = convertAttributeToTemperature(cooling_setpoint, scale)
    if (mode === undefined) return undefined
    // Empty when a setpoint that the mode needs can't be read; auto needs both. Heating goes in
    // first here, cooling first in `describe`.
    if (mode === 'auto') return heating && cooling && say('thermostat_auto_degrees', heating, cooling)
    if (mode === 'heat') return heating && say('thermostat_heat', heating)
    return mode === 'cool' ? cooling && say('thermostat_cool', cooling) : say('off_mode')
  },
  describeRun: ({ mode, heating_setpoint, cooling_setpoint }, scale) => {
    // A missing setpoint counts as 0 °F here, where `describeOutcome` would give an empty text.
    const heating = convertAttributeToTemperature(heating_setpoint || 0, scale)
    const cooling = convertAttributeToTemperature(cooling_setpoint || 0, scale)
    if (mode === 'heat') return say('thermostat_heat_executing', `${heating}°`)
    if (mode === 'cool') return say('thermostat_cool_executing', `${cooling}°`)
    if (mode === 'auto') return say('thermostat_auto_executing', heating, cooling)
    return mode === 'off' ? say('thermostat_off_executing') : ''
  },
  schedule: null,
}
