/*
 * Draws the name of a device as a title and what it is doing as a chip below. The chip sits in a
 * live region with the same text, so that a new label is read out while the view is open.
 */
import { LiveRegion, Typography, VStack, type ChipProps } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import type { StyleProp, ViewStyle } from 'react-native'
import { DeviceCardSubtitle } from '../components/card/DeviceCardTexts'

type Props = {
  name?: string
  /** What the device is doing, in a chip. */
  label?: string | null
  labelColor?: ChipProps['color']
  /**
   * Can't turn off `focusable`, which is set after these are spread.
   */
  labelProps?: ChipProps
  style?: StyleProp<ViewStyle>
}

/** The head of a detail view; nothing when there is nothing to say. */
export function DeviceHeader({ name, label, labelColor = 'primary', labelProps, style }: Props) {
  const { spacing } = useTheme()
  // An empty string counts as missing, here and in both conditions below.
  if (!name && !label) return null
  return (
    <VStack align="center" spacing={spacing.xs} width="100%" style={style}>
      {name ? (
        <Typography variation="semibold.title.two" numberOfLines={1}>
          {name}
        </Typography>
      ) : null}
      {label ? (
        <LiveRegion text={label} style={{ maxWidth: '100%' }}>
          <DeviceCardSubtitle color={labelColor} chipProps={{ ...labelProps, focusable: true }}>
            {label}
          </DeviceCardSubtitle>
        </LiveRegion>
      ) : null}
    </VStack>
  )
}
