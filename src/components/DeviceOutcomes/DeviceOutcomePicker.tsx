import type { ComponentType } from 'react'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import { getHumanReadableDeviceOutcome, type ByType, type OutcomeType } from '../../utils/deviceOutcomes'
import {
  DeviceOutcomeDimmer,
  DeviceOutcomeShadeControls,
  Garage,
  Lock,
  Switch,
  type OutcomeControlProps,
} from './controls'
import { DeviceOutcomeThermostat } from './DeviceOutcomeThermostat'
import { PickerFrame } from './PickerFrame'

interface DeviceOutcomePickerProps extends OutcomeControlProps {
  /** On the platform. */
  deviceType: string
}

/** Sets what becomes of a device: by its own controls, under a line that sums it up. */
export function DeviceOutcomePicker({ deviceType, ...outcome }: DeviceOutcomePickerProps) {
  const temperatureScale = useTemperatureScale()
  const Control = outcomeControls[deviceType]
  const text = getHumanReadableDeviceOutcome(deviceType, outcome.value, temperatureScale)
  return <PickerFrame text={text}>{Control && <Control {...outcome} />}</PickerFrame>
}

const outcomeControls: ByType<OutcomeType, ComponentType<OutcomeControlProps>> = {
  switch_binary: Switch,
  switch_multilevel: DeviceOutcomeDimmer,
  thermostat: DeviceOutcomeThermostat,
  shade_control: DeviceOutcomeShadeControls,
  entry_control: Lock,
  garage_door_controller: Garage,
}
