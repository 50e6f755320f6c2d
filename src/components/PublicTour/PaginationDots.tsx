/*
 * Draws `num` dots in a row and gives the primary colour to the one at `activeIndex`: with 1 of 5,
 * the second. An index from `num` upwards highlights none.
 */
import { HStack, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'

interface PaginationDotsProps {
  /** Counted from 0. */
  activeIndex: number
  num: number
}

/** Which of several pages is in view. */
export function PaginationDots({ activeIndex, num }: PaginationDotsProps) {
  const { colors } = useTheme()
  return (
    <HStack justify="center" spacing={12}>
      {Array.from({ length: num }, (_, index) => (
        <View
          key={index}
          style={[dot, { backgroundColor: colors[index === activeIndex ? 'primary' : 'disabledLight'] }]}
        />
      ))}
    </HStack>
  )
}

/**
 * A radius of half the side makes the square a circle.
 */
const dot = { width: 8, height: 8, borderRadius: 4 }
