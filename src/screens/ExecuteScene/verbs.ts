import type { TemperatureUnit } from '@habitra/formatters'
import { convertAttributeToTemperature, type ByType, type OutcomeType } from '../../utils/deviceOutcomes'
import type { Scene } from '../../utils/scenes'
import { common, device } from '../../utils/strings'

type States = Partial<Record<string, string>>
type Verb = (states: States, toDegrees: (setpoint: string | undefined) => string) => string

type Text = keyof typeof device.english
const say = (text: Text, ...values: string[]) =>
  common.localeStrings.formatString(device.localeStrings[text], ...values)

/** What a scene does to a device. */
const verbs: ByType<OutcomeType, Verb> = {
  switch_binary: ({ on }) =>
    say('switch_binary_executing', device.localeStrings[on === 'true' ? 'on' : 'off'].toUpperCase()),
  entry_control: ({ locked }) =>
    say(locked === 'true' ? 'entry_control_executing_locking' : 'entry_control_executing_unlock'),
  switch_multilevel: ({ level = '' }) => say('switch_multilevel_executing', `${level}%`),
  shade_control: ({ level = '' }) => say('shade_control_executing', `${level}%`),
  garage_door_controller: ({ open }) =>
    say(open === 'true' ? 'garage_door_executing_open' : 'garage_door_executing_close'),
  thermostat: ({ mode, heating_setpoint: heating, cooling_setpoint: cooling }, toDegrees) => {
    if (mode === 'heat') return say('thermostat_heat_executing', `${toDegrees(heating)}°`)
    if (mode === 'cool') return say('thermostat_cool_executing', `${toDegrees(cooling)}°`)
    if (mode === 'auto') return say('thermostat_auto_executing', toDegrees(heating), toDegrees(cooling))
    return mode === 'off' ? say('thermostat_off_executing') : ''
  },
}

/** One line for each device, in the order of their ids. */
export function deviceStateAttributesToHumanReadableVerb(states: Scene['device_states'], scale: TemperatureUnit) {
  const toDegrees = (setpoint: string | undefined) => convertAttributeToTemperature(setpoint || 0, scale)
  const ids = [...new Set(states.map(({ device_id }) => device_id))].sort((a, b) => a - b)
  return ids.flatMap((deviceId) => {
    const own = states.filter(({ device_id }) => device_id === deviceId)
    const [first] = own
    if (!first) return []
    const wanted = Object.fromEntries(own.map(({ attribute, target_state }) => [attribute, target_state]))
    return {
      deviceId,
      deviceName: first.device_name,
      verb: verbs[first.device_type]?.(wanted, toDegrees) ?? '',
    }
  })
}
