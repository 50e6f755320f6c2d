import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { ActivityIndicator } from '../ActivityIndicator'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import { SliderRow, type SliderRowProps } from './SliderRow'

export interface SliderProps extends SliderRowProps {
  /** A text, or a view that is drawn as it is. */
  formatValue?: (value: number) => ReactNode
  startAdornment?: ReactNode
  /** Stands in place of the value. */
  endAdornment?: ReactNode
  /** Shows a spinner in place of what stands at the end. */
  isRefreshing?: boolean
  /** Of the boxes at both ends. */
  adornmentStyle?: StyleProp<ViewStyle>
}

/** A slider with its value beside it. */
export function Slider({
  formatValue = String,
  startAdornment,
  endAdornment,
  isRefreshing = false,
  adornmentStyle,
  ...row
}: SliderProps) {
  const { spacing } = useTheme()
  const shownValue = formatValue(row.value)
  const isText = typeof shownValue === 'string'
  const box = [
    { flexBasis: 100, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.md } as const,
    adornmentStyle,
  ]
  const value = isText ? (
    <Typography {...plainText} variation="semibold.title.four" color="textTitle">
      {shownValue}
    </Typography>
  ) : (
    shownValue
  )
  return (
    <SliderRow
      look="line"
      aria-valuetext={isText ? shownValue : undefined}
      {...row}
      start={startAdornment && <View style={box}>{startAdornment}</View>}
      end={
        <View style={box}>
          {isRefreshing ? (
            <ActivityIndicator size={24} testID="slider-test-activity-indicator" />
          ) : (
            (endAdornment ?? value)
          )}
        </View>
      }
    />
  )
}
