import { DeviceBadgeContainer, type DeviceBadgeProps } from '../components/badge/DeviceBadgeContainer'
import {
  DeviceBadgeInvalid,
  DeviceBadgeNoAccess,
  DeviceBadgeOffline,
  DeviceBadgeOnline,
  DeviceBadgeTampered,
  DeviceBadgeUnknown,
} from '../components/pictures/common'
import type { BadgePicture } from '../components/pictures/createPicture'
import type { DeviceStatus } from '../utils/status'
import { deviceFamilies, type DeviceFamilyKind } from './families'

/** The badge of any kind: the picture of a status in the animated frame. */
export const DeviceFamilyBadge = ({ kind, ...props }: DeviceBadgeProps & { kind: DeviceFamilyKind }) => (
  <DeviceBadgeContainer {...props} picture={useDeviceFamilyPicture(kind, props.status)} />
)

const commonPictures: Partial<Record<DeviceStatus, BadgePicture>> = {
  unknown: DeviceBadgeUnknown,
  offline: DeviceBadgeOffline,
  online: DeviceBadgeOnline,
  error: DeviceBadgeInvalid,
  occupied: DeviceBadgeNoAccess,
  tampered: DeviceBadgeTampered,
}

/** The same for every kind; "loading" and "paused" have none. */
export const useDeviceBadgeComponent = (status?: DeviceStatus) => status && commonPictures[status]

const useDeviceFamilyPicture = (kind: DeviceFamilyKind, status?: DeviceStatus) => {
  const common = useDeviceBadgeComponent(status)
  return common ?? (status && deviceFamilies[kind].pictures[status])
}
