import { DeviceConfig } from '@habitra/device-kit'
import { Chip, VStack } from '@habitra/native-ui'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import { getHumanReadableDeviceOutcome } from '../../utils/deviceOutcomes'
import {
  DeviceOutcomeDimmer,
  DeviceOutcomeShadeControls,
  Garage,
  Lock,
  Switch,
  type OutcomeControlProps,
} from './controls'
import { DeviceOutcomeThermostat } from './DeviceOutcomeThermostat'

interface DeviceOutcomePickerProps extends OutcomeControlProps {
  /** On the platform. */
  deviceType: string
}

/** Sets what becomes of a device: by its own controls, under a line that sums it up. */
export function DeviceOutcomePicker({ deviceType, ...outcome }: DeviceOutcomePickerProps) {
  const temperatureScale = useTemperatureScale()
  const Control = outcomeControls[deviceType]
  const text = getHumanReadableDeviceOutcome(deviceType, outcome.device.attributes ?? [], temperatureScale)
  return (
    <VStack align="center" width="100%">
      <View role="status">{text ? <Chip variation="outlined">{text}</Chip> : null}</View>
      {Control && (
        <DeviceConfig.Provider isConfigLoaded config={{ temperatureScale }}>
          <Control {...outcome} />
        </DeviceConfig.Provider>
      )}
    </VStack>
  )
}

/** Other types have nothing to set. */
const outcomeControls: Record<string, ComponentType<OutcomeControlProps> | undefined> = {
  switch_binary: Switch,
  switch_multilevel: DeviceOutcomeDimmer,
  thermostat: DeviceOutcomeThermostat,
  shade_control: DeviceOutcomeShadeControls,
  entry_control: Lock,
  garage_door_controller: Garage,
}
