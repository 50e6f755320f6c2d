import { useModalState } from '@habitra/hooks'
import { AlertDialog, Pill, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { RingDeviceBadge } from '../../components/RingDeviceCards'
import { logEvent } from '../../utils/analytics'
import { getIceServers, type RingDevice } from '../../utils/ring'
import { Activity } from './Activity'
import { liveViewClicked } from './events'
import { getReadableDeviceType } from './labels'
import { getRingDeviceControlUiProperties } from './status'
import { localeStrings } from './strings'

/** How the camera is, the way to its live picture, and below what it has recorded. */
export function RingDeviceControls({ device }: { device: RingDevice }) {
  const { spacing } = useTheme()
  return (
    <>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.md }}>
        <RingDeviceBadge device={device} size={56} />
        <View style={{ flex: 1 }}>
          <Typography variation="regular.caption.large" color="textCaption">
            {getReadableDeviceType(device)}
          </Typography>
          <Status device={device} />
        </View>
        <LiveViewPill deviceId={device.id} />
      </View>
      <Activity device={device} />
    </>
  )
}

function Status({ device }: { device: RingDevice }) {
  const { colors } = useTheme()
  const { status, statusColor, batteryColor } = getRingDeviceControlUiProperties(device)
  const { formatString, percent_battery } = localeStrings
  return (
    <Typography variation="semibold.caption.large">
      <Typography variation="semibold.caption.large" style={{ color: colors[`${statusColor}Text`] }}>
        {status}
      </Typography>
      {device.battery_life ? ' - ' : null}
      {device.battery_life ? (
        <Typography variation="semibold.caption.large" style={batteryColor && { color: colors[`${batteryColor}Text`] }}>
          {formatString(percent_battery, device.battery_life)}
        </Typography>
      ) : null}
    </Typography>
  )
}

/** Asks first whether a live picture can be had at all. */
function LiveViewPill({ deviceId }: { deviceId: number }) {
  const { isFocused, navigate } = useNavigation()
  const [isAsking, setIsAsking] = useState(false)
  const { visible, onOpen, onClose } = useModalState()

  const open = async () => {
    if (isAsking) return
    logEvent(liveViewClicked)
    setIsAsking(true)
    const canWatch = await getIceServers().then(
      () => true,
      () => false,
    )
    setIsAsking(false)
    if (!isFocused()) return
    if (canWatch) navigate('LiveView', { deviceId })
    else onOpen()
  }

  const { feature_unavailable, liveview, sorry } = localeStrings
  return (
    <>
      <Pill aria-busy={isAsking} onPress={open} style={{ opacity: isAsking ? 0.5 : 1 }}>
        {liveview}
      </Pill>
      <AlertDialog visible={visible} title={sorry} description={feature_unavailable} alertText="Ok" onClose={onClose} />
    </>
  )
}
