/*
 * Draws one command as an upper-case caption above a round icon button, coloured by the theme. The
 * caption is hidden from screen readers because the button carries the same `label`, which would
 * otherwise be read twice.
 */
import type { IconComponent } from '@habitra/icons'
import { PressableOpacity, Typography, VStack } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import { Platform, type StyleProp, type ViewStyle } from 'react-native'

type Props = {
  label: string
  Icon: IconComponent
  onPress: () => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** A large round button under its caption. */
export function DeviceControlButton({ label, Icon, onPress, disabled = false, style }: Props) {
  const { colors, colorByMode, shadows } = useTheme()
  // A radius of 32 is half of 64, which makes the square a circle; the three numbers have to
  // change together.
  const circle: ViewStyle = {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderWidth: 1,
    borderRadius: 32,
    borderColor: colors.borderLow,
    backgroundColor: colorByMode('white', 'gray800'),
  }
  return (
    <VStack align="center" spacing={6} style={style}>
      <Typography weight="semibold" aria-hidden style={{ fontSize: 14, textAlign: 'center' }}>
        {label.toUpperCase()}
      </Typography>
      <PressableOpacity
        role="button"
        aria-label={label}
        onPress={onPress}
        disabled={disabled}
        activeOpacity={0.6}
        style={[circle, disabled ? disabledLook : shadows.regular]}
      >
        <Icon size={32} color={colors.primary} />
      </PressableOpacity>
    </VStack>
  )
}

/**
 * Replaces the shadow rather than adding to it. Off the web `Platform.select` gives undefined, and
 * spreading that adds nothing.
 */
const disabledLook = { opacity: 0.65, ...Platform.select({ web: { cursor: 'not-allowed' } as object }) }
