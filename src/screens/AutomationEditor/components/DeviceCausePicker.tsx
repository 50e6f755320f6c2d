import type { DeviceRecord, DeviceSensorType } from '@habitra/device-kit'
import type { AttributeCauses } from '../../../components/Automation'
import { OutcomeControl, PickerFrame } from '../../../components/DeviceOutcomes'
import { useTemperatureScale } from '../../../hooks/temperatureScale'
import {
  getHumanReadableDeviceOutcome,
  getOutcomeRules,
  type DeviceAttributeValues,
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
  // A thermostat's would tell its mode, which is not what is chosen here.
  const text =
    deviceType === 'thermostat'
      ? ''
      : getHumanReadableDeviceOutcome(deviceType, cause.device.attributes ?? [], temperatureScale)
  return (
    <PickerFrame text={text}>
      <Control deviceType={deviceType} {...cause} />
    </PickerFrame>
  )
}

function Control({ deviceType, ...cause }: DeviceCausePickerProps) {
  if (deviceType === 'sensor_notification') return <Sensor {...cause} />
  const kind = getOutcomeRules(deviceType)?.kind
  if (kind === 'thermostat') return <Thermostat {...cause} />
  const { device, value, onChange } = cause
  return kind && <OutcomeControl device={device} value={value} onChange={onChange} kind={kind} />
}
