import type { DeviceBadgeProps } from '../components/badge/DeviceBadgeContainer'
import { DeviceFamilyBadge, DeviceFamilyBadgeStatic } from './DeviceFamilyBadge'
import { DeviceFamilyCard, type DeviceCardProps } from './DeviceFamilyCard'
import { useDeviceFamilyState, type DeviceFamilyArguments } from './useDeviceFamilyState'

export function useDeviceLockState(props: DeviceFamilyArguments) {
  const { run, ...state } = useDeviceFamilyState('lock', props)
  return { ...state, onLock: () => run('lock'), onUnlock: () => run('unlock') }
}

export const DeviceLockBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="lock" />

export const DeviceLockBadgeStatic = (props: DeviceBadgeProps) => <DeviceFamilyBadgeStatic {...props} kind="lock" />

export const DeviceLockCard = (props: DeviceCardProps) => (
  <DeviceFamilyCard
    {...props}
    kind="lock"
    state={useDeviceLockState({ ...props, options: props.deviceStateOptions })}
  />
)
