import { DeviceBadgeContainer, type DeviceBadgeProps } from '../components/badge/DeviceBadgeContainer'
import { DeviceBadgeStaticContainer } from '../components/badge/DeviceBadgeStaticContainer'
import type { DeviceStatus } from '../utils/status'
import { badgePictures, type DeviceBadgeKind } from './badgePictures'

type Props = DeviceBadgeProps & { kind: DeviceBadgeKind }

/** The badge of any kind: the picture of a status in the animated frame. */
export const DeviceFamilyBadge = ({ kind, ...props }: Props) => (
  <DeviceBadgeContainer {...props} picture={useDeviceFamilyPicture(kind, props.status)} />
)

/** The same picture, standing still; nothing for a status without one. */
export const DeviceFamilyBadgeStatic = ({ kind, ...props }: Props) => (
  <DeviceBadgeStaticContainer {...props} badge={useDeviceFamilyPicture(kind, props.status)} />
)

/** The same for every kind; "loading" and "paused" have none. */
export const useDeviceBadgeComponent = (status?: DeviceStatus) => status && badgePictures.common[status]

const useDeviceFamilyPicture = (kind: DeviceBadgeKind, status?: DeviceStatus) => {
  const common = useDeviceBadgeComponent(status)
  return common ?? (status && badgePictures[kind][status])
}
