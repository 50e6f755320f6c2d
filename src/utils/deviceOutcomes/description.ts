import type { TemperatureUnit } from '@habitra/formatters'
import { getTriggerRules } from './outcomeTypes'
import { toAttributeValues, type DeviceOutcome } from './values'

/** Says in a few words what a device is set to; an empty text where there is nothing to say. */
export const getHumanReadableDeviceOutcome = (
  deviceType: string | undefined,
  outcome: DeviceOutcome,
  temperatureScale: TemperatureUnit,
) => getTriggerRules(deviceType)?.describe(toAttributeValues(outcome), temperatureScale) ?? ''
