import { useTemperatureScale } from '../../hooks/temperatureScale'
import { getHumanReadableDeviceOutcome, getOutcomeRules } from '../../utils/deviceOutcomes'
import { OutcomeControl, type OutcomeControlProps } from './controls'
import { DeviceOutcomeThermostat } from './DeviceOutcomeThermostat'
import { PickerFrame } from './PickerFrame'

interface DeviceOutcomePickerProps extends OutcomeControlProps {
  /** On the platform. */
  deviceType: string
}

/** Sets what becomes of a device: by its own controls, under a line that sums it up. */
export function DeviceOutcomePicker({ deviceType, ...outcome }: DeviceOutcomePickerProps) {
  const temperatureScale = useTemperatureScale()
  const kind = getOutcomeRules(deviceType)?.kind
  const text = getHumanReadableDeviceOutcome(deviceType, outcome.value, temperatureScale)
  return (
    <PickerFrame text={text}>
      {kind === 'thermostat' ? (
        <DeviceOutcomeThermostat {...outcome} />
      ) : (
        kind && <OutcomeControl {...outcome} kind={kind} />
      )}
    </PickerFrame>
  )
}
