/*
 * Reads one camera by its id and shows a card, a placeholder, an error card with a retry, or
 * nothing. The order of the checks decides which, because a query can hold an error and older data
 * at once.
 */
import { DeviceCardActions, DeviceCardBase } from '@habitra/device-kit'
import type { StyleProp, ViewStyle } from 'react-native'
import { useRingDevice } from '../../hooks/ring'
import { isRefused } from '../../utils/http'
import { common } from '../../utils/strings'
import { DeviceCardPlace, DeviceCardPlaceholder } from '../DeviceCards'
import RingDeviceBadge from './RingDeviceBadge'
import { RingDeviceCard } from './RingDeviceCard'
import { localeStrings } from './strings'

interface RingDeviceCardItemProps {
  id: number
  /** Of the place that the card takes. */
  style?: StyleProp<ViewStyle>
}

/** The dashboard's card of one camera; nothing for a camera that the resident no longer has. */
export function RingDeviceCardItem({ id, style }: RingDeviceCardItemProps) {
  const { data: device, error, isPending, refetch } = useRingDevice(id)
  // Must come before the check for data: after a refused refresh the last reading is still there
  // and would keep the card of a camera that is gone.
  if (isRefused(error)) return null
  // Before any other error, so a failed refresh leaves the last reading in view.
  if (device) return <RingDeviceCard device={device} uiElement="dashboard" style={style} />
  if (isPending) return <DeviceCardPlaceholder style={style} />
  const { camera_unreachable } = localeStrings
  return (
    <DeviceCardPlace name={camera_unreachable} style={style}>
      <DeviceCardBase
        title={camera_unreachable}
        badge={<RingDeviceBadge device={undefined} />}
        actions={<DeviceCardActions actions={[{ label: common.localeStrings.try_again, onPress: () => refetch() }]} />}
      />
    </DeviceCardPlace>
  )
}
