import { useState } from 'react'
import { toAttributeValues, type DeviceAttributeValues, type DeviceOutcome } from '../../utils/deviceOutcomes'
import { useUnitDevice } from '../devices'

/** The values of an outcome that is being edited. They follow `initial` until the resident changes one of them. */
export function useDeviceOutcomePickerState(initial: DeviceOutcome) {
  const [changed, setChanged] = useState<DeviceAttributeValues>()
  const start = toAttributeValues(initial)
  const handleChange = (name: string, value: DeviceAttributeValues[string] | undefined) => {
    if (value !== undefined) setChanged((held = start) => ({ ...held, [name]: value }))
  }
  return { attributes: changed ?? start, handleChange }
}

/** Whether the thermostat can cool. */
export function useCheckForCoolingSetpoint(deviceId: number) {
  const { data: device } = useUnitDevice(deviceId)
  return device?.attributes?.some(({ name }) => name === 'cooling_setpoint') ?? false
}
