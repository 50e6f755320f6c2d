import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'

interface CardDividerProps {
  vertical?: boolean
  /** Keeps the line away from the card's edges. */
  padding?: boolean
}

/** A line between the sections of a card. */
export function CardDivider({ vertical, padding }: CardDividerProps) {
  const { colors, spacing } = useTheme()
  const inset = padding ? spacing.cardPadding : 0
  return (
    <View
      style={vertical ? { width: 1, height: '100%', paddingVertical: inset } : { height: 1, paddingHorizontal: inset }}
    >
      <View style={{ flex: 1, backgroundColor: colors.borderLow }} />
    </View>
  )
}
