import type { DeviceBadgeProps } from '../components/badge/DeviceBadgeContainer'
import { DeviceFamilyBadge, DeviceFamilyBadgeStatic } from './DeviceFamilyBadge'
import { DeviceFamilyCard, type DeviceCardProps } from './DeviceFamilyCard'
import { useDeviceFamilyState, type DeviceFamilyArguments } from './useDeviceFamilyState'

export const useDeviceContactSensorState = (props: DeviceFamilyArguments) =>
  useDeviceFamilyState('contactSensor', props)

export const DeviceContactSensorBadge = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadge {...props} kind="contactSensor" />
)

export const DeviceContactSensorBadgeStatic = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadgeStatic {...props} kind="contactSensor" />
)

export const DeviceContactSensorCard = (props: DeviceCardProps) => (
  <DeviceFamilyCard
    {...props}
    kind="contactSensor"
    state={useDeviceContactSensorState({ ...props, options: props.deviceStateOptions })}
  />
)

export const useDeviceLeakSensorState = (props: DeviceFamilyArguments) => useDeviceFamilyState('leakSensor', props)

export const DeviceLeakSensorBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="leakSensor" />

export const DeviceLeakSensorBadgeStatic = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadgeStatic {...props} kind="leakSensor" />
)

export const DeviceLeakSensorCard = (props: DeviceCardProps) => (
  <DeviceFamilyCard
    {...props}
    kind="leakSensor"
    state={useDeviceLeakSensorState({ ...props, options: props.deviceStateOptions })}
  />
)

export const useDeviceMotionSensorState = (props: DeviceFamilyArguments) => useDeviceFamilyState('motionSensor', props)

export const DeviceMotionSensorBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="motionSensor" />

export const DeviceMotionSensorBadgeStatic = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadgeStatic {...props} kind="motionSensor" />
)

export const DeviceMotionSensorCard = (props: DeviceCardProps) => (
  <DeviceFamilyCard
    {...props}
    kind="motionSensor"
    state={useDeviceMotionSensorState({ ...props, options: props.deviceStateOptions })}
  />
)

export const useDeviceRepeaterState = (props: DeviceFamilyArguments) => useDeviceFamilyState('repeater', props)

export const DeviceRepeaterBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="repeater" />

export const DeviceRepeaterBadgeStatic = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadgeStatic {...props} kind="repeater" />
)

export const DeviceRepeaterCard = (props: DeviceCardProps) => (
  <DeviceFamilyCard
    {...props}
    kind="repeater"
    state={useDeviceRepeaterState({ ...props, options: props.deviceStateOptions })}
  />
)

export const useDeviceSirenState = (props: DeviceFamilyArguments) => useDeviceFamilyState('siren', props)

export const DeviceSirenBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="siren" />

export const DeviceSirenBadgeStatic = (props: DeviceBadgeProps) => <DeviceFamilyBadgeStatic {...props} kind="siren" />

export const DeviceSirenCard = (props: DeviceCardProps) => (
  <DeviceFamilyCard
    {...props}
    kind="siren"
    state={useDeviceSirenState({ ...props, options: props.deviceStateOptions })}
  />
)
