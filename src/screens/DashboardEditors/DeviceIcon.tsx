import {
  DeviceCommonBadgeStatic,
  deviceContactSensorAttributesToStatus,
  DeviceContactSensorBadgeStatic,
  deviceDimmerAttributesToStatus,
  DeviceDimmerBadgeStatic,
  deviceFlowSensorAttributesToStatus,
  DeviceFlowSensorBadgeStatic,
  deviceGarageDoorAttributesToStatus,
  DeviceGarageDoorBadgeStatic,
  deviceLeakSensorAttributesToStatus,
  DeviceLeakSensorBadgeStatic,
  deviceLockAttributesToStatus,
  DeviceLockBadgeStatic,
  deviceMotionSensorAttributesToStatus,
  DeviceMotionSensorBadgeStatic,
  deviceRepeaterAttributesToStatus,
  DeviceRepeaterBadgeStatic,
  deviceShadesAttributesToStatus,
  DeviceShadesBadgeStatic,
  deviceSirenAttributesToStatus,
  DeviceSirenBadgeStatic,
  deviceSwitchAttributesToStatus,
  DeviceSwitchBadgeStatic,
  toDeviceKind,
  type DeviceBadgeProps,
  type DeviceRecord,
  type DeviceStatusConverter,
  type DeviceStatusInput,
  type DeviceUIType,
} from '@habitra/device-kit'
import { deviceThermostatAttributesToStatus, DeviceThermostatBadgeStatic } from '@habitra/device-kit/thermostat'
import type { ComponentType } from 'react'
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
  const [Badge, toStatus] = badges[kind]
  return <Badge {...sharedProps} status={toStatus({ ...device, temperatureScale })} />
}

const badges: Record<DeviceUIType, [badge: ComponentType<DeviceBadgeProps>, toStatus: DeviceStatusConverter]> = {
  contactSensor: [DeviceContactSensorBadgeStatic, deviceContactSensorAttributesToStatus],
  dimmer: [DeviceDimmerBadgeStatic, deviceDimmerAttributesToStatus],
  flowSensor: [DeviceFlowSensorBadgeStatic, deviceFlowSensorAttributesToStatus],
  garageDoor: [DeviceGarageDoorBadgeStatic, deviceGarageDoorAttributesToStatus],
  leakSensor: [DeviceLeakSensorBadgeStatic, deviceLeakSensorAttributesToStatus],
  lock: [DeviceLockBadgeStatic, deviceLockAttributesToStatus],
  motionSensor: [DeviceMotionSensorBadgeStatic, deviceMotionSensorAttributesToStatus],
  repeater: [DeviceRepeaterBadgeStatic, deviceRepeaterAttributesToStatus],
  shades: [DeviceShadesBadgeStatic, deviceShadesAttributesToStatus],
  siren: [DeviceSirenBadgeStatic, deviceSirenAttributesToStatus],
  switch: [DeviceSwitchBadgeStatic, deviceSwitchAttributesToStatus],
  thermostat: [DeviceThermostatBadgeStatic, deviceThermostatAttributesToStatus],
}
