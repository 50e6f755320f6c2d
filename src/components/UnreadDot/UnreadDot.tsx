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
  const { colors, isDarkMode } = useTheme()
  const [branding] = useBrandingTheme()
  const dot = {
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: isDarkMode ? '#162D34' : colors.white,
    backgroundColor: branding ? colors.secondary : colors.turquoise500,
  }
  return (
    <View testID={testId} style={[dot, withAbsolutePosition && { position: 'absolute', right: -3, top: -1 }, style]} />
  )
}
