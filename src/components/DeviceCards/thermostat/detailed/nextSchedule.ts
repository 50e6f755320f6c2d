import { convertTemperatureWithoutAbbreviation, FAHRENHEIT, type TemperatureUnit } from '@habitra/formatters'
import { isSameDay } from 'date-fns/isSameDay'
import type { getNextSchedule, ScheduleEvent } from '../../../../utils/automations'
import { common, device } from '../../../../utils/strings'
import { getModeText } from './words'

interface NextSchedule {
  nextSchedule: NonNullable<ReturnType<typeof getNextSchedule>>
  temperatureScale?: TemperatureUnit
  today?: Date
  format: (date: Date, pattern: string) => string
}

/** What a thermostat is going to do, and when: "Heat to 72°, 9:00 AM". */
export function getFormattedNextSchedule({
  nextSchedule,
  temperatureScale = FAHRENHEIT,
  today = new Date(),
  format,
}: NextSchedule) {
  const { nextRun } = nextSchedule.meta
  const what = getThermostatMessage(nextSchedule.device_attribute_effects, temperatureScale)
  const when = format(nextRun, isSameDay(nextRun, today) ? 'h:mm a' : 'EEE h:mm a')
  return what ? `${what}, ${when}` : when
}

function getThermostatMessage(effects: ScheduleEvent['device_attribute_effects'], scale: TemperatureUnit) {
  const stateOf = (name: string) => effects.find(({ attribute }) => attribute === name)?.target_state
  const temperatureOf = (name: string) => {
    const fahrenheit = Number(stateOf(name) || NaN)
    return Number.isNaN(fahrenheit) ? undefined : convertTemperatureWithoutAbbreviation(fahrenheit, FAHRENHEIT, scale)
  }
  const heating = temperatureOf('heating_setpoint')
  const cooling = temperatureOf('cooling_setpoint')
  const mode = stateOf('mode') ?? ''

  const { formatString } = common.localeStrings
  const { thermostat_heat, thermostat_cool } = device.localeStrings
  if (mode === 'heat' && heating) return formatString(thermostat_heat, heating)
  if (mode === 'cool' && cooling) return formatString(thermostat_cool, cooling)
  const text = getModeText(mode)
  if (mode !== 'auto' || !heating || !cooling) return text.charAt(0).toLocaleUpperCase() + text.slice(1)
  const [low, high] = [Number(heating), Number(cooling)].sort((a, b) => a - b)
  return `${text} ${low}°-${high}°`
}
