import type { DeviceRecord, DeviceSensorType } from '@habitra/device-kit'
import type { ComponentType } from 'react'
import type { AttributeCauses } from '../../../components/Automation'
import {
  DeviceOutcomeDimmer,
  DeviceOutcomeShadeControls,
  Garage,
  Lock,
  PickerFrame,
  Switch,
} from '../../../components/DeviceOutcomes'
import { useTemperatureScale } from '../../../hooks/temperatureScale'
import {
  type ByType,
  getHumanReadableDeviceOutcome,
  type DeviceAttributeValues,
  type TriggerType,
} from '../../../utils/deviceOutcomes'
import { Sensor } from './SensorCause'
import type { Operator } from './temperatureCause'
import { Thermostat } from './ThermostatCause'

export interface CauseControlProps {
  /** The device in the state that sets the automation off. */
  device: DeviceRecord
  value: DeviceAttributeValues
  operators: AttributeCauses['operators']
  sensorType: DeviceSensorType | undefined
  onChange: (name: string, value: DeviceAttributeValues[string], operator?: Operator) => void
}

interface DeviceCausePickerProps extends CauseControlProps {
  /** On the platform. */
  deviceType: string
}

/** Chooses the state of a device that sets an automation off, by the device's own controls. */
export function DeviceCausePicker({ deviceType, ...cause }: DeviceCausePickerProps) {
  const temperatureScale = useTemperatureScale()
  const Control = causeControls[deviceType]
  // A thermostat's would tell its mode, which is not what is chosen here.
  const text =
    deviceType === 'thermostat'
      ? ''
      : getHumanReadableDeviceOutcome(deviceType, cause.device.attributes ?? [], temperatureScale)
  return <PickerFrame text={text}>{Control && <Control {...cause} />}</PickerFrame>
}

const causeControls: ByType<TriggerType, ComponentType<CauseControlProps>> = {
  switch_binary: Switch,
  switch_multilevel: DeviceOutcomeDimmer,
  thermostat: Thermostat,
  shade_control: DeviceOutcomeShadeControls,
  entry_control: Lock,
  garage_door_controller: Garage,
  sensor_notification: Sensor,
}
