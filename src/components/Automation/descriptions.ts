import { deviceToSensorType, type DeviceRecord } from '@habitra/device-kit'
import { FAHRENHEIT, type TemperatureUnit } from '@habitra/formatters'
import type { DeviceAttributeCause } from '../../utils/automations'
import type { DeviceAttributeEffect } from '../../utils/deviceEffects'
import {
  convertAndRoundTemperature,
  convertAttributeToTemperature,
  type ByType,
  type OutcomeType,
  type TriggerType,
} from '../../utils/deviceOutcomes'
import { common, device as texts } from '../../utils/strings'
import { localeStrings } from './strings'

/** Stands for what can't be described. */
export const ERROR_MESSAGE = '-'

interface Trigger {
  cause: DeviceAttributeCause
  device: DeviceRecord
  temperatureScale: TemperatureUnit
}

/** When an automation starts; an empty text for devices of which there is nothing to say. */
export function getTriggerDescription({ cause, device, temperatureScale }: Partial<Trigger>) {
  if (!cause || !device || !temperatureScale) return ERROR_MESSAGE
  return describe(triggers, device, { cause, device, temperatureScale })
}

interface Outcome {
  device: DeviceRecord
  /** Those of the device. */
  effects: readonly DeviceAttributeEffect[]
  temperatureScale: TemperatureUnit
}

/** What an automation makes of one device; an empty text for devices that it can't set. */
export function getOutcomeDescription({ device, effects, temperatureScale }: Partial<Outcome>) {
  const [first] = effects ?? []
  if (!device || !effects || !first || !temperatureScale) return ERROR_MESSAGE
  const read = (name: string) => effects.find(({ attribute }) => attribute === name)?.target_state
  return describe(outcomes, device, { target: first.target_state, read, temperatureScale })
}

type Rules<Type extends string, Subject> = ByType<Type, (subject: Subject) => string>

function describe<Subject>(rules: Rules<never, Subject>, { type }: DeviceRecord, subject: Subject) {
  const rule = rules[type]
  if (rule) return rule(subject)
  return silentTypes.includes(type) ? '' : ERROR_MESSAGE
}

const silentTypes = [
  'invalid',
  'network_extender',
  'repeater_slave',
  'sensor_alarm',
  'sensor_multilevel',
  'sensor_notification',
  'siren',
  'sensor_flow',
  'unknown',
]

const { formatString } = common.localeStrings
type TextKey = keyof typeof texts.english

const isSetTo = ({ cause, device }: Trigger, whenTrue: TextKey, otherwise: TextKey) => {
  const { when_device_set_to, [cause.value === 'true' ? whenTrue : otherwise]: state } = texts.localeStrings
  return formatString(when_device_set_to, device.name, state)
}

function compares({ cause, device }: Trigger, attribute: string, value: string) {
  const { when_sentence, less_than_condition, greater_than_condition, equal_condition } = texts.localeStrings
  const operators = { '<': less_than_condition, '==': equal_condition, '>': greater_than_condition }
  const operator = operators[cause.operator] ?? equal_condition
  return formatString(when_sentence, `${device.name} ${attribute} ${operator} ${value}`)
}

const triggers: Rules<TriggerType, Trigger> = {
  switch_binary: (trigger) => isSetTo(trigger, 'on', 'off'),
  switch_multilevel: (trigger) => compares(trigger, localeStrings.level, `${trigger.cause.value}%`),
  thermostat: (trigger) => {
    const degrees = convertAndRoundTemperature(Number(trigger.cause.value), FAHRENHEIT, trigger.temperatureScale)
    return compares(trigger, localeStrings.temperature, `${degrees}°`)
  },
  entry_control: (trigger) => isSetTo(trigger, 'locked', 'unlocked'),
  shade_control: (trigger) =>
    trigger.cause.value === '0'
      ? isSetTo(trigger, 'closed', 'closed')
      : compares(trigger, texts.localeStrings.open, `${trigger.cause.value}%`),
  garage_door_controller: (trigger) => isSetTo(trigger, 'open', 'closed'),
  sensor_notification: (trigger) => {
    const sensorType = deviceToSensorType(trigger.device.attributes)
    if (sensorType === 'motion') return isSetTo(trigger, 'motion', 'no_motion')
    return sensorType === 'contact' ? isSetTo(trigger, 'no_contact', 'contact') : ''
  },
}

interface OutcomeStates extends Pick<Outcome, 'temperatureScale'> {
  /** The first effect's. */
  target: string
  read: (attribute: string) => string | undefined
}

const setTo = (text: string) => formatString(texts.localeStrings.set_to_outcome, text.toLowerCase())

const outcomes: Rules<OutcomeType, OutcomeStates> = {
  switch_binary: ({ target }) => setTo(texts.localeStrings[target === 'true' ? 'on' : 'off']),
  switch_multilevel: ({ target }) => {
    const { switch_multilevel_off, switch_multilevel_dim, switch_multilevel_on } = texts.localeStrings
    if (Number(target) === 0) return switch_multilevel_off
    return Number(target) < 100 ? formatString(switch_multilevel_dim, target) : switch_multilevel_on
  },
  entry_control: ({ target }) => setTo(texts.localeStrings[target === 'true' ? 'locked' : 'unlocked']),
  shade_control: ({ target }) => {
    const { shade_closed, shade_open } = texts.localeStrings
    return Number(target) === 0 ? shade_closed : formatString(shade_open, target)
  },
  garage_door_controller: ({ target }) => texts.localeStrings[target === 'true' ? 'open' : 'closed'],
  thermostat: ({ read, temperatureScale }) => {
    const { thermostat_auto_degrees, thermostat_heat, thermostat_cool, off_mode } = texts.localeStrings
    const heating = convertAttributeToTemperature(read('heating_setpoint'), temperatureScale)
    const cooling = convertAttributeToTemperature(read('cooling_setpoint'), temperatureScale)
    switch (read('mode')) {
      case undefined:
        return ERROR_MESSAGE
      case 'auto':
        return heating && cooling ? formatString(thermostat_auto_degrees, heating, cooling) : ERROR_MESSAGE
      case 'heat':
        return heating ? formatString(thermostat_heat, heating) : ERROR_MESSAGE
      case 'cool':
        return cooling ? formatString(thermostat_cool, cooling) : ERROR_MESSAGE
      default:
        return off_mode
    }
  },
}
