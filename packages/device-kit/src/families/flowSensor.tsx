import type { DeviceBadgeProps } from '../components/badge/DeviceBadgeContainer'
import { DeviceFamilyBadge, DeviceFamilyBadgeStatic } from './DeviceFamilyBadge'
import { DeviceFamilyCard, type DeviceCardProps } from './DeviceFamilyCard'
import { useDeviceFamilyState, type DeviceFamilyArguments } from './useDeviceFamilyState'

export function useDeviceFlowSensorState(props: DeviceFamilyArguments) {
  const { run, ...state } = useDeviceFamilyState('flowSensor', props)
  return { ...state, onOpen: () => run('open'), onClose: () => run('close') }
}

export const DeviceFlowSensorBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="flowSensor" />

export const DeviceFlowSensorBadgeStatic = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadgeStatic {...props} kind="flowSensor" />
)

export const DeviceFlowSensorCard = (props: DeviceCardProps) => (
  <DeviceFamilyCard
    {...props}
    kind="flowSensor"
    state={useDeviceFlowSensorState({ ...props, options: props.deviceStateOptions })}
  />
)
