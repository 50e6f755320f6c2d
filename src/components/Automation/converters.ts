import { deviceToSensorType, type DeviceRecord, type DeviceSensorType } from '@habitra/device-kit'
import type { DeviceAttributeCause } from '../../utils/automations'
import type { DeviceAttributeEffect } from '../../utils/deviceEffects'
import { convertEffectsToAttributes, parseState, type DeviceAttributeValues } from '../../utils/deviceOutcomes'

export { objectToDeviceAttributes as convertAttributeValuesToAutomationEvents } from '../../utils/deviceEffects'

/** What sets an automation off, as its picker edits it: values and comparisons by the names of the attributes. */
export interface AttributeCauses {
  attributes: DeviceAttributeValues
  operators: Partial<Record<string, DeviceAttributeCause['operator']>>
}

/** An attribute without a comparison has to have the very value. */
export function convertAttributeCausesToAutomationCauses(
  attributes: AttributeCauses['attributes'],
  operators: AttributeCauses['operators'],
  deviceId: number,
  deviceAttributes: DeviceRecord['attributes'] | undefined,
  deviceType: string,
): DeviceAttributeCause[] {
  const isSensor = deviceType === 'sensor_notification' && deviceAttributes
  const sensorType = isSensor && deviceToSensorType(deviceAttributes)
  const sensorAttribute = sensorType && sensorAttributes[sensorType]
  return Object.entries(attributes)
    .filter(([name]) => !isSensor || name === sensorAttribute)
    .map(([attribute, value]) => ({
      device_id: deviceId,
      attribute,
      operator: operators[attribute] ?? '==',
      value: String(value),
    }))
}

/** The attribute by which a sensor sets something off; a leak has an alarm of its own. */
const sensorAttributes: Record<DeviceSensorType, string | undefined> = {
  motion: 'motion_binary',
  contact: 'contact_broken',
  leak: undefined,
}

export function convertAutomationCausesToAttributeCauses(
  causes: readonly DeviceAttributeCause[],
  deviceId: number,
): AttributeCauses {
  const own = causes.filter(({ device_id }) => device_id === deviceId)
  return {
    attributes: Object.fromEntries(own.map(({ attribute, value }) => [attribute, parseState(attribute, value)])),
    operators: Object.fromEntries(own.map(({ attribute, operator }) => [attribute, operator])),
  }
}

export const convertAutomationEventsToAttributeValues = (
  effects: readonly DeviceAttributeEffect[],
  deviceId: number,
): DeviceAttributeValues => convertEffectsToAttributes(effects.filter(({ device_id }) => device_id === deviceId))
