import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { AssistiveText, type AssistiveTextStatus } from '../AssistiveText'
import { HStack } from '../Stack'
import { SliderBase, type SliderBaseProps } from './SliderBase'

export interface SliderRowProps extends SliderBaseProps {
  value: number
  onValueChange: (value: number) => void
  /** A hint in a box above the slider; a text names the slider, too. */
  assistiveText?: ReactNode
  assistiveTextStatus?: AssistiveTextStatus
  /** Of the slider itself. */
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

interface Props extends SliderRowProps {
  start?: ReactNode
  end: ReactNode
}

/** A slider between what the kits put at its ends. */
export function SliderRow({
  assistiveText,
  assistiveTextStatus,
  start,
  end,
  style,
  containerStyle,
  testID,
  ...slider
}: Props) {
  const { spacing } = useTheme()
  return (
    <View testID={testID} style={style}>
      {assistiveText ? (
        <AssistiveText status={assistiveTextStatus} style={{ marginBottom: spacing.xs }}>
          {assistiveText}
        </AssistiveText>
      ) : null}
      <HStack align="center">
        {start}
        <SliderBase
          aria-label={typeof assistiveText === 'string' ? assistiveText : undefined}
          {...slider}
          style={containerStyle}
        />
        {end}
      </HStack>
    </View>
  )
}
