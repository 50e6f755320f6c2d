import {
  DeviceCommonBadgeStatic,
  deviceFamilies,
  DeviceFamilyBadgeStatic,
  toDeviceKind,
  type DeviceRecord,
  type DeviceStatusInput,
} from '@habitra/device-kit'
import { deviceThermostatAttributesToStatus, DeviceThermostatBadgeStatic } from '@habitra/device-kit/thermostat'
import { sharedProps } from './deviceIconProps'

interface DeviceIconProps extends Pick<DeviceStatusInput, 'attributes' | 'isOnline'> {
  deviceType: DeviceRecord['type']
  temperatureScale?: DeviceStatusInput['temperatureScale']
}

/** A small picture of a device and how it is. */
export function DeviceIcon({ deviceType, temperatureScale = 'celsius', ...device }: DeviceIconProps) {
  const kind = toDeviceKind(deviceType, device.attributes)
  // A device without a card has a picture all the same.
  if (!kind) return <DeviceCommonBadgeStatic {...sharedProps} status="unknown" />
  const input = { ...device, temperatureScale }
  if (kind === 'thermostat') {
    return <DeviceThermostatBadgeStatic {...sharedProps} status={deviceThermostatAttributesToStatus(input)} />
  }
  const { attributesToStatus } = deviceFamilies[kind]
  return <DeviceFamilyBadgeStatic {...sharedProps} kind={kind} status={attributesToStatus(input)} />
}
