import type { DeviceRecord } from '@habitra/device-kit'
import type { TemperatureUnit } from '@habitra/formatters'
import type { DeviceAttributeEffect } from '../../utils/deviceEffects'
import { getOutcomeRules, getTriggerRules, type Trigger } from '../../utils/deviceOutcomes'

/** Stands for what can't be described. */
export const ERROR_MESSAGE = '-'

/** When an automation starts; an empty text for devices of which there is nothing to say. */
export function getTriggerDescription({ cause, device, temperatureScale }: Partial<Trigger>) {
  if (!cause || !device || !temperatureScale) return ERROR_MESSAGE
  return (
    getTriggerRules(device.type)?.describeTrigger({ cause, device, temperatureScale }) ?? getMissingText(device.type)
  )
}

interface Outcome {
  device: DeviceRecord
  /** Those of the device. */
  effects: readonly DeviceAttributeEffect[]
  temperatureScale: TemperatureUnit
}

/** What an automation makes of one device; an empty text for devices that it can't set. */
export function getOutcomeDescription({ device, effects, temperatureScale }: Partial<Outcome>) {
  if (!device || !effects?.length || !temperatureScale) return ERROR_MESSAGE
  const rules = getOutcomeRules(device.type)
  if (!rules) return getMissingText(device.type)
  const states = Object.fromEntries(effects.map(({ attribute, target_state }) => [attribute, target_state]))
  return rules.describeOutcome(states, temperatureScale) || ERROR_MESSAGE
}

/** Nothing is said of a device that can't be set or sets nothing off. */
const getMissingText = (type: string) =>
  getTriggerRules(type) !== undefined || silentTypes.includes(type) ? '' : ERROR_MESSAGE

/** Types without a card. */
const silentTypes = ['invalid', 'network_extender', 'sensor_alarm', 'sensor_multilevel', 'unknown']
