import { useTheme } from '@habitra/native-ui'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useBrandingTheme } from '../../hooks/branding'

interface UnreadDotProps {
  testId?: string
  /** At the top right corner of its parent; otherwise in the flow of the layout. */
  withAbsolutePosition?: boolean
  style?: StyleProp<ViewStyle>
}

/** Marks what has something new. */
export function UnreadDot({ testId, withAbsolutePosition = true, style }: UnreadDotProps) {
  const { colors, isDarkMode, shadows } = useTheme()
  const [branding] = useBrandingTheme()
  const dot = {
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: isDarkMode ? '#162D34' : colors.white,
    backgroundColor: branding ? colors.secondary : colors.turquoise500,
  }
  const corner = {
    position: 'absolute',
    right: -3,
    top: -1,
    // Android draws a card that casts a shadow over all that casts none, whatever its `zIndex`.
    elevation: shadows.card.elevation + 1,
    shadowColor: 'transparent',
  } as const
  return <View testID={testId} style={[dot, withAbsolutePosition && corner, style]} />
}
