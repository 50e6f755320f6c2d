import { CELSIUS, DEGREE_SYMBOL, FAHRENHEIT, type TemperatureUnit } from '@habitra/formatters'
import type { ThemeColor } from '@habitra/tokens'
import { formatApiTime } from '../../utils/dates'
import {
  convertAndRoundTemperature,
  convertEffectsToAttributes,
  getOutcomeRules,
  startingSetpoints,
  type ScheduleRules,
} from '../../utils/deviceOutcomes'
import { getDayOfWeek, localizedWeekdayAbbreviations } from '../../utils/weekdays'
import { getTimeText, type ScheduleDraft } from './draft'
import { localeStrings } from './strings'

export const formatTemperature = (fahrenheit: unknown, scale: TemperatureUnit) =>
  convertAndRoundTemperature(Number(fahrenheit), FAHRENHEIT, scale) + DEGREE_SYMBOL + (scale === CELSIUS ? 'C' : 'F')

/** What a schedule does, in capitals, and the colour of that. */
export function getScheduleStatus(deviceType: string, schedule: ScheduleDraft, scale: TemperatureUnit) {
  const values = convertEffectsToAttributes(schedule.device_attribute_effects)
  if (deviceType === 'thermostat') {
    return { text: getThermostatStatus(values, scale), color: modeColors[String(values.mode)] ?? 'primary' }
  }
  const rules = getOutcomeRules(deviceType)?.schedule
  return { text: rules ? getStateText(rules, values) : localeStrings.off, color: 'primary' as const }
}

const modeColors: Record<string, ThemeColor | undefined> = {
  auto: 'purpleText',
  cool: 'blueText',
  heat: 'redSalmonText',
}

type Values = ReturnType<typeof convertEffectsToAttributes>

function getThermostatStatus({ mode, heating_setpoint, cooling_setpoint }: Values, scale: TemperatureUnit) {
  const heating = formatTemperature(heating_setpoint || startingSetpoints.heating_setpoint, scale)
  const cooling = formatTemperature(cooling_setpoint || startingSetpoints.cooling_setpoint, scale)
  const { thermostat_auto_executing, thermostat_cool, thermostat_heat, off, formatString } = localeStrings
  if (mode === 'auto') return formatString(thermostat_auto_executing, heating, cooling)
  if (mode === 'cool') return formatString(thermostat_cool, cooling)
  return mode === 'heat' ? formatString(thermostat_heat, heating) : off
}

function getStateText({ attribute, choices, slider }: ScheduleRules, values: Values) {
  const [[, none], [, all]] = choices
  if (slider) {
    const { [attribute]: level = 0 } = values
    return level === 0 ? localeStrings[none] : `${localeStrings[all]} ${level}%`
  }
  const [, label] = choices.find(([state]) => (state === 'true') === (values[attribute] === true)) ?? choices[0]
  return localeStrings[label]
}

interface DayTexts {
  everyday: string
  weekdays: string
  weekends: string
  getDayName: (day: number) => string
}

/** When a schedule runs: on its own days, unless others are given. */
export function getStatusText(schedule: ScheduleDraft, days = schedule.time_cause.repeat_on, texts = getDayTexts()) {
  const time = getTimeText(schedule)
  return `${getDayStatusText(days, texts)} • ${time ? formatApiTime(time) : localeStrings.no_time_set}`
}

const getDayTexts = (): DayTexts => ({
  everyday: localeStrings.everyday,
  weekdays: localeStrings.weekdays,
  weekends: localeStrings.weekends,
  getDayName: (day) => localizedWeekdayAbbreviations[getDayOfWeek(day)],
})

function getDayStatusText(days: readonly number[], { everyday, weekdays, weekends, getDayName }: DayTexts) {
  if (!days.length) return localeStrings.no_days_selected
  const named: Record<string, string | undefined> = { '0123456': everyday, '12345': weekdays, '06': weekends }
  return named[days.join('')] ?? days.map(getDayName).join(', ')
}
