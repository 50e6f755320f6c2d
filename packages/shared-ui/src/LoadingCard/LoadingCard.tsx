import type { StyleProp, ViewStyle } from 'react-native'
import { Box } from '../Box'
import { Skeleton } from '../Skeleton'

/** Stands for a card that loads. */
export const LoadingCard = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Box style={style}>
    <Skeleton width={128} height={18} style={bar} />
    <Skeleton width={240} height={24} style={bar} />
    <Skeleton width={160} height={18} style={bar} />
  </Box>
)

const bar = { maxWidth: '100%', marginVertical: 3 } as const
