import { Box, Skeleton, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'

export function ServiceRequestsListLoadingItem() {
  const { rounding, spacing } = useTheme()
  return (
    <Box style={{ gap: spacing.sm }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xs }}>
        <Skeleton width={44} height={44} style={{ borderRadius: rounding.md }} />
        <Skeleton width={180} textVariation="semibold.title.five" />
        <Skeleton circle width={20} style={{ marginLeft: 'auto' }} />
      </View>
      <Skeleton width={260} textVariation="regular.body.medium" />
      <Skeleton width={200} textVariation="regular.body.small" />
    </Box>
  )
}
