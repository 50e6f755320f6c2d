/*
 * Draws a camera's badge in the state that the camera reports. Its type picks a pair of badge and
 * status function, so the two always belong together.
 */
import {
  DeviceRingDoorbellBadgeStatic,
  DeviceRingFloodlightBadgeStatic,
  DeviceRingSpotlightBadgeStatic,
  DeviceRingStickUpBadgeStatic,
  type DeviceBadgeProps,
} from '@habitra/device-kit'
import type { ComponentType } from 'react'
import {
  ringDeviceDoorbellStatus,
  ringDeviceFloodlightStatus,
  ringDeviceSpotlightStatus,
  ringDeviceStickUpStatus,
} from '../../components/RingDeviceCards'
import type { RingDevice, RingDeviceType } from '../../utils/ring'
import { sharedProps } from './deviceIconProps'

/** A small picture of a camera and what it sees. */
export function RingDeviceIcon({ device }: { device: RingDevice }) {
  // A type without an entry gets the doorbell badge with the status 'unknown', so nothing is read
  // from a device of unknown kind.
  const [Badge, getStatus] = badges[device.type] ?? [DeviceRingDoorbellBadgeStatic, () => 'unknown' as const]
  return <Badge {...sharedProps} status={getStatus(device)} />
}

/**
 * Each function has to return a status that the badges accept.
 */
type Picture = [badge: ComponentType<DeviceBadgeProps>, getStatus: (device: RingDevice) => DeviceBadgeProps['status']]

/**
 * Shared by two types below, doorbell and peephole.
 */
const doorbell: Picture = [DeviceRingDoorbellBadgeStatic, ringDeviceDoorbellStatus]

/** Undefined for types that the app doesn't know. */
const badges: Partial<Record<RingDeviceType, Picture>> = {
  doorbell,
  peephole: doorbell,
  spotlight: [DeviceRingSpotlightBadgeStatic, ringDeviceSpotlightStatus],
  floodlight: [DeviceRingFloodlightBadgeStatic, ringDeviceFloodlightStatus],
  stickup: [DeviceRingStickUpBadgeStatic, ringDeviceStickUpStatus],
}
