import type { DeviceBadgeProps } from '../components/badge/DeviceBadgeContainer'
import { DeviceFamilyBadge, DeviceFamilyBadgeStatic } from './DeviceFamilyBadge'
import { DeviceFamilyCard, type DeviceCardProps } from './DeviceFamilyCard'
import { useDeviceFamilyState, type DeviceFamilyArguments } from './useDeviceFamilyState'

export function useDeviceSwitchState(props: DeviceFamilyArguments) {
  const { run, ...state } = useDeviceFamilyState('switch', props)
  return { ...state, onOn: () => run('on'), onOff: () => run('off') }
}

export const DeviceSwitchBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="switch" />

export const DeviceSwitchBadgeStatic = (props: DeviceBadgeProps) => <DeviceFamilyBadgeStatic {...props} kind="switch" />

export const DeviceSwitchCard = (props: DeviceCardProps) => (
  <DeviceFamilyCard
    {...props}
    kind="switch"
    state={useDeviceSwitchState({ ...props, options: props.deviceStateOptions })}
  />
)
