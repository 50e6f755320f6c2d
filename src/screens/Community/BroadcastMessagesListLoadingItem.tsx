import { FlatListItemSeparator, Skeleton, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'

export function BroadcastMessagesListLoadingItem() {
  const { colors, spacing } = useTheme()
  return (
    <View style={{ gap: spacing.xs, backgroundColor: colors.pageBackground }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}>
        <Skeleton circle width={44} />
        <Skeleton width={180} height={16} />
      </View>
      <Skeleton width={260} height={16} />
      <Skeleton width={200} height={16} />
      <Skeleton width={50} height={16} />
      <FlatListItemSeparator style={{ marginTop: 12 - spacing.xs }} />
    </View>
  )
}
