import { useTheme } from '@habitra/tokens'
import type { DimensionValue } from 'react-native'
import { Skeleton } from '../Skeleton'
import { VStack } from '../Stack'

export { ListItemContainer as ListItemLoadingContainer } from './ListItemContainer'

export function ListItemLoadingLabelValue() {
  const { spacing } = useTheme()
  return (
    <VStack style={{ paddingVertical: spacing.md }}>
      <Skeleton width={100} textVariation="semibold.title.five" />
      <Skeleton width={220} textVariation="regular.body.medium" />
    </VStack>
  )
}

export function ListItemLoadingValue({ width = 220 }: { width?: DimensionValue }) {
  const { spacing } = useTheme()
  return <Skeleton width={width} textVariation="regular.body.medium" style={{ marginVertical: spacing.md }} />
}
