import { Check } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import type { StyleProp, ViewStyle } from 'react-native'
import { ActivityIndicator } from '../ActivityIndicator'
import { useKitTexts } from '../kitTexts'
import { HStack } from '../Stack'
import { Typography } from '../Typography'

export interface FlatListFooterLoaderProps {
  /** Whether all records are there. */
  recordsLoaded?: boolean
  totalRecords?: number
  totalPages?: number
  /** Whether the end of a list of several pages is worth a word. */
  persistEndOfResults?: boolean
  endOfResultsText?: string
  fetchMoreText?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** Says at the foot of a list whether more is on its way. */
export function FlatListFooterLoader({
  recordsLoaded,
  totalRecords,
  totalPages,
  persistEndOfResults = true,
  endOfResultsText,
  fetchMoreText,
  style,
  testID,
}: FlatListFooterLoaderProps) {
  const { colorByMode, spacing } = useTheme()
  const texts = useKitTexts()
  const color = colorByMode('gray600', 'gray400')
  const isFetching = recordsLoaded === false
  const isEmpty = recordsLoaded === true && totalRecords === 0
  if (!isFetching && (isEmpty || totalPages === 1 || !persistEndOfResults)) return null
  return (
    <HStack
      testID={testID}
      spacing={isFetching ? spacing.xs : spacing.sm}
      align="center"
      justify="center"
      style={[{ paddingVertical: spacing.xxl }, style]}
    >
      {isFetching ? <ActivityIndicator size={24} /> : <Check color={color} />}
      <Typography variation="semibold.caption.large" style={{ color }}>
        {isFetching ? (fetchMoreText ?? texts.fetchingMoreResults) : (endOfResultsText ?? texts.endOfResults)}
      </Typography>
    </HStack>
  )
}
