import { Skeleton } from '@habitra/shared-ui'
import type { DeviceBadgeProps } from '../components/badge/DeviceBadgeContainer'
import { getDeviceText } from '../config/labels'
import { DeviceFamilyBadge, DeviceFamilyBadgeStatic } from './DeviceFamilyBadge'
import { DeviceFamilyCard, type DeviceCardProps } from './DeviceFamilyCard'
import { useDeviceFamilyState, type DeviceFamilyArguments } from './useDeviceFamilyState'

export function useDeviceGarageDoorState(props: DeviceFamilyArguments) {
  const { run, ...state } = useDeviceFamilyState('garageDoor', props)
  const { labels, status, desiredStatus, title, subtitle } = state
  const shown = desiredStatus ?? status
  const name = shown === 'loading' ? <Skeleton width={84} textVariation="semibold.title.five" /> : title
  return {
    ...state,
    title: labels.status.title === undefined ? name : labels.status.title,
    // A door that can't be reached says so, whatever the host would rather show.
    subtitle: shown === 'offline' ? getDeviceText(labels.status, 'offline') : subtitle,
    onClose: () => run('close'),
    onOpen: () => run('open'),
  }
}

export const DeviceGarageDoorBadge = (props: DeviceBadgeProps) => <DeviceFamilyBadge {...props} kind="garageDoor" />

export const DeviceGarageDoorBadgeStatic = (props: DeviceBadgeProps) => (
  <DeviceFamilyBadgeStatic {...props} kind="garageDoor" />
)

export const DeviceGarageDoorCard = (props: DeviceCardProps) => (
  <DeviceFamilyCard
    {...props}
    kind="garageDoor"
    state={useDeviceGarageDoorState({ ...props, options: props.deviceStateOptions })}
  />
)
