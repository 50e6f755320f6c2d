import { ChevronDown, ChevronUp } from '@habitra/icons'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { IconButton } from '../IconButton'
import { VStack } from '../Stack'
import { groupTitle, plainText } from '../Text'
import { Typography, type TypographyProps } from '../Typography'
import { Wheel, type WheelProps } from './Wheel'

interface Turn {
  label: string
  disabled?: boolean
  onPress: () => void
}

interface WheelColumnProps<Value> extends WheelProps<Value> {
  /** Above the column. In the browser screen readers hear the name of the wheel instead. */
  head?: string
  headVariation?: TypographyProps['variation']
  headStyle?: StyleProp<TextStyle>
  up: Turn
  down: Turn
  style?: StyleProp<ViewStyle>
}

/** A wheel between two buttons that turn it. */
export function WheelColumn<Value>({
  head,
  headVariation = 'semibold.caption.medium',
  headStyle,
  up,
  down,
  style,
  itemWidth = 64,
  ...wheel
}: WheelColumnProps<Value>) {
  const button = { variation: 'plain', size: 'small', style: { width: itemWidth } } as const
  return (
    <VStack role="group" aria-label={wheel['aria-label']} align="center" style={style}>
      {head && (
        <Typography {...plainText} {...groupTitle} variation={headVariation} color="textCaption" style={headStyle}>
          {head}
        </Typography>
      )}
      <IconButton {...button} icon={ChevronUp} aria-label={up.label} disabled={up.disabled} onPress={up.onPress} />
      <Wheel {...wheel} itemWidth={itemWidth} />
      <IconButton
        {...button}
        icon={ChevronDown}
        aria-label={down.label}
        disabled={down.disabled}
        onPress={down.onPress}
      />
    </VStack>
  )
}
