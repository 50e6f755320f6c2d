import { useTheme } from '@habitra/tokens'
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

interface CardFlatListItemWrapperProps extends PropsWithChildren {
  numColumns?: number
  /** Place of the card in its list. */
  index: number
  /** Between the cards. */
  spacing?: number
}

/** Gives a card its share of the row, and the gaps to its neighbours. */
export function CardFlatListItemWrapper({ children, numColumns = 1, index, spacing }: CardFlatListItemWrapperProps) {
  const theme = useTheme()
  const gap = spacing ?? theme.spacing.md
  const isLastInRow = (index + 1) % numColumns === 0
  return <View style={{ flex: 1 / numColumns, marginRight: isLastInRow ? 0 : gap, marginBottom: gap }}>{children}</View>
}
