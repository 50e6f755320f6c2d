import { useTheme } from '@habitra/tokens'
import { View, type ViewProps } from 'react-native'

/** A block of content inside a card. */
export function CardSection({ padding, style, ...props }: ViewProps & { padding?: boolean }) {
  const { spacing } = useTheme()
  return <View {...props} style={[padding && { padding: spacing.cardPadding }, style]} />
}
