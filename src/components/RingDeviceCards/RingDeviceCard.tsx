/*
 * Builds the card of a camera that has already been read. The outer component drops unknown types
 * and sets the card in its named place; the inner one collects the actions and the menu. Title,
 * subtitle and colour come from the rules in `status`, so the card and its menu name the camera
 * alike.
 */
import { DeviceCardActions, DeviceCardBase } from '@habitra/device-kit'
import type { StyleProp, ViewStyle } from 'react-native'
import { DeviceCardPlace, useLateMenu } from '../DeviceCards'
import RingDeviceBadge from './RingDeviceBadge'
import { RingDeviceMenu } from './RingDeviceMenu'
import { ringDeviceSubtitle, ringDeviceSubtitleColor, ringDeviceTitle } from './status'
import { useRingDeviceActions, type RingDeviceActionProps } from './useRingDeviceActions'

interface RingDeviceCardProps extends RingDeviceActionProps {
  /** Of the place that the card takes. */
  style?: StyleProp<ViewStyle>
}

/** One design for every kind of camera; nothing for a type that the app doesn't know. */
export const RingDeviceCard = ({ device, uiElement, style }: RingDeviceCardProps) =>
  device.type !== 'unknown' && (
    <DeviceCardPlace name={ringDeviceTitle(device)} style={style}>
      <Card device={device} uiElement={uiElement} />
    </DeviceCardPlace>
  )

/**
 * Apart from `RingDeviceCard` so that its hooks run only for known types; there they would have to
 * stand before the type check.
 */
function Card({ device, uiElement }: RingDeviceActionProps) {
  const { actions } = useRingDeviceActions({ device, uiElement })
  // The menu is rendered beside the card, not inside it; the card gets only the props of the
  // button.
  const { buttonProps, menu } = useLateMenu((state) => <RingDeviceMenu {...state} device={device} />)
  return (
    <>
      <DeviceCardBase
        title={ringDeviceTitle(device)}
        subtitle={ringDeviceSubtitle(device)}
        subtitleColor={ringDeviceSubtitleColor(device)}
        badge={<RingDeviceBadge device={device} />}
        actions={<DeviceCardActions actions={actions} />}
        deviceMenuProps={{ buttonProps }}
        style={{ overflow: 'visible' }}
      />
      {menu}
    </>
  )
}
