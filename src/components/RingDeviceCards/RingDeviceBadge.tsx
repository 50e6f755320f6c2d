/*
 * Chooses the badge for a camera by a chain of checks: no device, offline, unknown type, and last
 * the badge of its own kind. The first three share the doorbell's picture and differ in status.
 * The `badges` table ties each known type to a component and to the rule in `status` that reads
 * its state.
 */
import {
  DeviceRingDoorbellBadge,
  DeviceRingFloodlightBadge,
  DeviceRingSpotlightBadge,
  DeviceRingStickUpBadge,
  type DeviceBadgeProps,
} from '@habitra/device-kit'
import type { ComponentType } from 'react'
import type { RingDevice, RingDeviceType } from '../../utils/ring'
import * as status from './status'

interface RingDeviceBadgeProps {
  /** Without one the badge tells of an error. */
  device: RingDevice | undefined
  size?: number
}

export default function RingDeviceBadge({ device, size = 60 }: RingDeviceBadgeProps) {
  const props = { size, batteryLevel: status.ringDeviceBatteryLevel(device) }
  if (!device) return <DeviceRingDoorbellBadge {...props} status="error" />
  // Stands before the look-up by type, so an offline floodlight shows the doorbell's picture, and
  // an offline camera of unknown type reads "offline", not "unknown".
  if (device.alerts?.connection === 'offline') return <DeviceRingDoorbellBadge {...props} status="offline" />
  const kind = badges[device.type]
  if (!kind) return <DeviceRingDoorbellBadge {...props} status="unknown" />
  return <kind.Badge {...props} fillContainer status={kind.getStatus(device)} />
}

interface Kind {
  Badge: ComponentType<DeviceBadgeProps>
  getStatus: (device: RingDevice) => DeviceBadgeProps['status']
}

/**
 * Shared by doorbells and peepholes, so both can show ringing.
 */
const doorbell: Kind = { Badge: DeviceRingDoorbellBadge, getStatus: status.ringDeviceDoorbellStatus }

/** Undefined for types that the app doesn't know. */
const badges: Partial<Record<RingDeviceType, Kind>> = {
  doorbell,
  peephole: doorbell,
  spotlight: { Badge: DeviceRingSpotlightBadge, getStatus: status.ringDeviceSpotlightStatus },
  floodlight: { Badge: DeviceRingFloodlightBadge, getStatus: status.ringDeviceFloodlightStatus },
  stickup: { Badge: DeviceRingStickUpBadge, getStatus: status.ringDeviceStickUpStatus },
}
