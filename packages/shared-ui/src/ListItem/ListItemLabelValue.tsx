import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { HStack } from '../Stack'
import { plainText } from '../Text/plainText'
import { Typography } from '../Typography'

interface ListItemLabelValueProps {
  label: string
  /** A short text after the label. */
  modifier?: string
  value?: ReactNode
  /** A second label below the value, with a modifier of its own. */
  bottomLabel?: string
  bottomModifier?: string
  /** "bottom" turns the order of all lines round. */
  labelPosition?: 'top' | 'bottom'
  /** Of the value, which keeps to one line above a second label. */
  numberOfLines?: number
  /** Of each label. */
  labelLines?: number
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
  valueStyle?: StyleProp<TextStyle>
  modifierStyle?: StyleProp<TextStyle>
}

/** A row's content with a name for what it shows. */
export function ListItemLabelValue({
  label,
  modifier,
  value,
  bottomLabel,
  bottomModifier,
  labelPosition = 'top',
  numberOfLines = 1,
  labelLines = 1,
  style,
  labelStyle,
  valueStyle,
  modifierStyle,
}: ListItemLabelValueProps) {
  const { spacing } = useTheme()
  const lineProps = { labelLines, labelStyle, modifierStyle }
  return (
    <View
      style={[
        {
          flex: 1,
          flexDirection: labelPosition === 'top' ? 'column' : 'column-reverse',
          justifyContent: 'center',
          // Not a fixed height: the phone may show larger texts.
          minHeight: numberOfLines === 1 ? 62 : 88,
          paddingVertical: spacing.xs,
        },
        style,
      ]}
    >
      <LabelLine label={label} modifier={modifier} {...lineProps} />
      <Typography numberOfLines={bottomLabel ? 1 : numberOfLines} style={valueStyle}>
        {value}
      </Typography>
      {bottomLabel && <LabelLine label={bottomLabel} modifier={bottomModifier} {...lineProps} />}
    </View>
  )
}

type LabelLineProps = Pick<
  ListItemLabelValueProps,
  'label' | 'modifier' | 'labelLines' | 'labelStyle' | 'modifierStyle'
>

function LabelLine({ label, modifier, labelLines, labelStyle, modifierStyle }: LabelLineProps) {
  const { colorByMode, spacing } = useTheme()
  return (
    <HStack spacing={spacing.xxs} align="center">
      <Typography
        {...plainText}
        variation="semibold.title.five"
        color="primary"
        numberOfLines={labelLines}
        style={[{ flexShrink: 1 }, labelStyle]}
      >
        {label}
      </Typography>
      {modifier && (
        <Typography
          numberOfLines={1}
          // Gives way before the label does, which a hundredth of a pixel too little would cut.
          style={[{ flexShrink: 1e6, color: colorByMode('gray600', 'gray400') }, modifierStyle]}
        >
          {modifier}
        </Typography>
      )}
    </HStack>
  )
}
