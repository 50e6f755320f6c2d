import { Skeleton, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'

/** Stands for a card that loads; as high as three lines of text. */
export function LinesPlaceholder() {
  const { spacing } = useTheme()
  return (
    <View style={{ gap: spacing.xs, marginHorizontal: spacing.xs }}>
      <Skeleton width={200} height={28} />
      <Skeleton width={160} height={20} />
      <Skeleton width={130} height={20} />
    </View>
  )
}
