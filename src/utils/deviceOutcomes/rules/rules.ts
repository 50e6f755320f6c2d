import type { DeviceRecord, DeviceStatus, DeviceUIType } from '@habitra/device-kit'
import type { TemperatureUnit } from '@habitra/formatters'
import type { DeviceAttributeCause } from '../../automations'
import { common, device as texts } from '../../strings'
import type { DeviceAttributeValues } from '../values'

export interface Trigger {
  cause: DeviceAttributeCause
  device: DeviceRecord
  temperatureScale: TemperatureUnit
}

/** What the effects of an automation or a scene set, as text by the names of the attributes. */
export type States = Partial<Record<string, string>>

/** What sets an automation off. */
export interface TriggerRules {
  /** Where the choice of a trigger begins. */
  firstTrigger: DeviceAttributeValues
  /** A state in a few words, such as "Set to 45%". */
  describe: (values: DeviceAttributeValues, scale: TemperatureUnit) => string
  /** "When Bedroom Lamp level is above 45%" */
  describeTrigger: (trigger: Trigger) => string
}

/** What scenes, automations and schedules need to know of a kind of device that they can set. */
export interface OutcomeRules extends TriggerRules {
  kind: DeviceUIType
  /** Where the choice of an outcome begins: no door is left open that nobody has asked to open. */
  firstOutcome: DeviceAttributeValues
  /** What an automation makes of it, such as "Turn on and dim to 45%"; nothing when the states don't tell. */
  describeOutcome: (states: States, scale: TemperatureUnit) => string | undefined
  /** What a scene is doing to it, such as "DIMMING TO 45%". */
  describeRun: (states: States, scale: TemperatureUnit) => string
  /** Null: the schedules have a card of its own for it. */
  schedule: ScheduleRules | null
}

export interface ScheduleRules {
  attribute: string
  /** The buttons. A new schedule begins with the first one. With a level, they are its ends. */
  choices: readonly [ScheduleChoice, ScheduleChoice]
  /** What the slider of a level is called; null without one. */
  slider: 'brightness' | 'shade_level' | null
  getPicture: (values: DeviceAttributeValues) => DeviceStatus
}

type ScheduleChoice = readonly [state: string, label: 'lock' | 'unlock' | 'open' | 'shade_closed' | 'on' | 'off']

type Value = DeviceAttributeValues[string] | undefined
export type TextKey = keyof typeof texts.english

export const { formatString } = common.localeStrings

export function describeFlag(value: Value, whenSet: TextKey, otherwise: TextKey) {
  if (value === undefined) return ''
  return texts.localeStrings[value === true || value === 'true' ? whenSet : otherwise]
}

export function describeLevel(level: Value, none: TextKey, some: TextKey) {
  if (level === undefined || level === '') return ''
  return Number(level) === 0 ? texts.localeStrings[none] : formatString(texts.localeStrings[some], String(level))
}

/** "When Front Door is set to Locked" */
export function isSetTo({ cause, device }: Trigger, whenTrue: TextKey, otherwise: TextKey) {
  const { when_device_set_to, [cause.value === 'true' ? whenTrue : otherwise]: state } = texts.localeStrings
  return formatString(when_device_set_to, device.name, state)
}

/** "When Bedroom Lamp level is above 45%" */
export function compares({ cause, device }: Trigger, attribute: string, value: string) {
  const { when_sentence, less_than_condition, greater_than_condition, equal_condition } = texts.localeStrings
  const operators = { '<': less_than_condition, '==': equal_condition, '>': greater_than_condition }
  const operator = operators[cause.operator] ?? equal_condition
  return formatString(when_sentence, `${device.name} ${attribute} ${operator} ${value}`)
}

export const say = (text: TextKey, ...values: string[]) => formatString(texts.localeStrings[text], ...values)

/** "Set to locked" */
export const setTo = (state: TextKey) => say('set_to_outcome', texts.localeStrings[state].toLowerCase())
