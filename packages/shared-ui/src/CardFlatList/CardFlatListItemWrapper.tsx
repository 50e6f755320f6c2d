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
  // Cards below one another keep their heights: a share would make them all as high as the average.
  const share = numColumns > 1 && { flex: 1 / numColumns }
  return <View style={[share, { marginRight: isLastInRow ? 0 : gap, marginBottom: gap }]}>{children}</View>
}
