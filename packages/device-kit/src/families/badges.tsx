import type { DeviceBadgeProps } from '../components/badge/DeviceBadgeContainer'
import { DeviceFamilyBadge, DeviceFamilyBadgeStatic } from './DeviceFamilyBadge'

/** For what has no card of its own in the kit. */
export const DeviceCommonBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="common" />

export const DeviceCommonBadgeStatic = (props: DeviceBadgeProps) => <DeviceFamilyBadgeStatic {...props} kind="common" />

export const DeviceAlarmBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="alarm" />

export const DeviceAlarmBadgeStatic = (props: DeviceBadgeProps) => <DeviceFamilyBadgeStatic {...props} kind="alarm" />

export const DeviceRingDoorbellBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="ringDoorbell" />

export const DeviceRingDoorbellBadgeStatic = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadgeStatic {...props} kind="ringDoorbell" />
)

export const DeviceRingStickUpBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="ringStickUp" />

export const DeviceRingStickUpBadgeStatic = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadgeStatic {...props} kind="ringStickUp" />
)

export const DeviceRingFloodlightBadge = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadge {...props} kind="ringFloodlight" />
)

export const DeviceRingFloodlightBadgeStatic = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadgeStatic {...props} kind="ringFloodlight" />
)

export const DeviceRingSpotlightBadge = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadge {...props} kind="ringSpotlight" />
)

export const DeviceRingSpotlightBadgeStatic = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadgeStatic {...props} kind="ringSpotlight" />
)
