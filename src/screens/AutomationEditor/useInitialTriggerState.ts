import { deviceToSensorType, type DeviceRecord } from '@habitra/device-kit'
import type { TemperatureUnit } from '@habitra/formatters'
import { useState } from 'react'
import {
  convertAutomationCausesToAttributeCauses,
  type AttributeCauses,
  type Automation,
} from '../../components/Automation'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import { commonInitialAttributes, type DeviceAttributeValues } from '../../utils/deviceOutcomes'
import { toStorableCause, type Operator } from './components/temperatureCause'

interface TriggerOptions {
  device: DeviceRecord
  automation: Automation
}

/** What sets the automation off, while it is edited: as it is stored, or else as its kind of device begins. */
export function useInitialTriggerState({ device, automation }: TriggerOptions) {
  const temperatureScale = useTemperatureScale()
  const [causes, setCauses] = useState(() => getStart(device, automation, temperatureScale))
  const handleChange = (name: string, value: DeviceAttributeValues[string], operator?: Operator) =>
    setCauses(({ attributes, operators }) => ({
      attributes: { ...attributes, [name]: value },
      operators: operator ? { ...operators, [name]: operator } : operators,
    }))
  return { ...causes, handleChange, sensorType: deviceToSensorType(device.attributes) }
}

function getStart(device: DeviceRecord, automation: Automation, scale: TemperatureUnit): AttributeCauses {
  const stored = convertAutomationCausesToAttributeCauses(automation.device_attribute_causes, device.id)
  const isStored = Object.keys(stored.attributes).length > 0
  if (device.type !== 'thermostat') {
    return isStored ? stored : { attributes: commonInitialAttributes[device.type] ?? {}, operators: {} }
  }
  const temperature = Number(stored.attributes.current_temp) || STARTING_TEMPERATURE
  const cause = toStorableCause({ temperature, operator: stored.operators.current_temp ?? '==' }, device, scale)
  return { attributes: { current_temp: cause.temperature }, operators: { current_temp: cause.operator } }
}

/** In degrees Fahrenheit. */
const STARTING_TEMPERATURE = 60
