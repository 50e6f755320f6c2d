import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Box } from '../Box'
import { Skeleton } from '../Skeleton'
import { HStack } from '../Stack'
import { statusBar } from './ResidentCard'

export function ResidentCardLoading({ style }: { style?: StyleProp<ViewStyle> }) {
  const { rounding, spacing } = useTheme()
  const margin = { marginVertical: 3 }
  return (
    <Box style={style}>
      <HStack align="center" justify="space-between" style={{ minHeight: 40 }}>
        <Skeleton style={[statusBar, { borderRadius: rounding.sm }]} />
        <Skeleton width={90} height={22} style={margin} />
        <Skeleton width={24} circle style={margin} />
      </HStack>
      <HStack spacing={spacing.sm} style={{ marginTop: spacing.xxs }}>
        <Skeleton width={120} height={16} style={margin} />
        <Skeleton width={60} height={16} style={margin} />
      </HStack>
      <View style={{ marginTop: spacing.sm }}>
        <Skeleton width={240} height={16} style={margin} />
        <Skeleton width={240} height={16} style={margin} />
      </View>
    </Box>
  )
}
