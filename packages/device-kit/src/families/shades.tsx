import type { DeviceBadgeProps } from '../components/badge/DeviceBadgeContainer'
import { DeviceFamilyBadge, DeviceFamilyBadgeStatic } from './DeviceFamilyBadge'
import { DeviceLevelCard, type DeviceLevelCardProps } from './DeviceLevelCard'
import { useDeviceLevelState, type DeviceLevelArguments } from './useDeviceLevelState'

export function useDeviceShadesState(props: DeviceLevelArguments) {
  const { onNone, onAll, ...state } = useDeviceLevelState('shades', props)
  return { ...state, onClose: onNone, onOpen: onAll }
}

export const DeviceShadesBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="shades" />

export const DeviceShadesBadgeStatic = (props: DeviceBadgeProps) => <DeviceFamilyBadgeStatic {...props} kind="shades" />

export const DeviceShadesCard = (props: DeviceLevelCardProps) => (
  <DeviceLevelCard
    {...props}
    kind="shades"
    state={useDeviceShadesState({ ...props, options: props.deviceStateOptions })}
  />
)
