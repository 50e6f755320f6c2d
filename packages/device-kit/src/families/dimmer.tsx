import type { DeviceBadgeProps } from '../components/badge/DeviceBadgeContainer'
import { DeviceFamilyBadge, DeviceFamilyBadgeStatic } from './DeviceFamilyBadge'
import { DeviceLevelCard, type DeviceLevelCardProps } from './DeviceLevelCard'
import { useDeviceLevelState, type DeviceLevelArguments } from './useDeviceLevelState'

export function useDeviceDimmerState(props: DeviceLevelArguments) {
  const { onNone, onAll, ...state } = useDeviceLevelState('dimmer', props)
  return { ...state, onOff: onNone, onOn: onAll }
}

export const DeviceDimmerBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="dimmer" />

export const DeviceDimmerBadgeStatic = (props: DeviceBadgeProps) => <DeviceFamilyBadgeStatic {...props} kind="dimmer" />

export const DeviceDimmerCard = (props: DeviceLevelCardProps) => (
  <DeviceLevelCard
    {...props}
    kind="dimmer"
    state={useDeviceDimmerState({ ...props, options: props.deviceStateOptions })}
  />
)
