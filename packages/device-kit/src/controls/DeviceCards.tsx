/*
 * Draws a column of device cards, or of placeholders while there are no devices to draw. The kind
 * found for a record decides whether it gets a card, and which menu builder and state options go
 * with it. `mutate`, `pause`, `size` and `style` reach the cards unchanged through the rest props.
 */
import { VStack } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import { Alert, Platform, type StyleProp, type ViewStyle } from 'react-native'
import { DeviceCardLoading } from '../components/card/DeviceCardLoading'
import type { DeviceMenuBuilder } from '../config/DeviceConfig'
import type { DeviceCardSize, DeviceStateOptions } from '../config/options'
import { DeviceCard } from '../families/DeviceCard'
import type { DeviceHost } from '../hooks/deviceMachine'
import { findDeviceType, type DeviceUIType } from '../utils/deviceType'
import type { DeviceRecord } from '../utils/records'

type Props = Pick<DeviceHost, 'mutate' | 'pause'> & {
  devices?: DeviceRecord[]
  isLoading?: boolean
  size?: DeviceCardSize
  /**
   * Counts only while `isLoading` is set or `devices` is undefined; an empty array is a finished
   * answer and leaves the column empty.
   */
  numLoadingItems?: number
  deviceMenu?: Partial<Record<DeviceUIType, DeviceMenuBuilder>>
  deviceStateOptions?: Partial<Record<DeviceUIType, DeviceStateOptions>>
  /** Of every card. */
  style?: StyleProp<ViewStyle>
}

/** The cards of several devices, one below the other. A device that has no kind is left out. */
export function DeviceCards({
  devices,
  isLoading = false,
  numLoadingItems = 2,
  deviceMenu,
  deviceStateOptions,
  ...card
}: Props) {
  const { spacing } = useTheme()
  // Read here but left in `card`: the placeholders take these two alone, the cards take them with
  // the rest.
  const { size, style } = card
  return (
    <VStack spacing={spacing.sm}>
      {isLoading || !devices
        ? Array.from({ length: numLoadingItems }, (_, index) => (
            <DeviceCardLoading key={index} size={size} style={style} />
          ))
        : devices.map((device) => {
            // Without a kind the expression ends at `kind &&`, before the two maps are asked for
            // an entry.
            const kind = findDeviceType(device)
            return (
              kind && (
                <DeviceCard
                  key={device.id}
                  {...card}
                  device={device}
                  troubleshoot={troubleshoot}
                  deviceMenu={deviceMenu?.[kind]}
                  deviceStateOptions={deviceStateOptions?.[kind]}
                />
              )
            )
          })}
    </VStack>
  )
}

function troubleshoot({ name }: DeviceRecord) {
  const text = `Troubleshoot ${name}`
  // On the web React Native's `Alert` shows no dialog, so the browser's own is used there.
  if (Platform.OS === 'web') window.alert(text)
  else Alert.alert(text)
}
