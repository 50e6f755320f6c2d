import { useTheme } from '@habitra/tokens'
import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Typography } from '../Typography'

interface ListItemValueProps extends PropsWithChildren {
  numberOfLines?: number
  selectable?: boolean
  style?: StyleProp<ViewStyle>
  valueStyle?: StyleProp<TextStyle>
}

/** A row's content that is one text. */
export function ListItemValue({ children, numberOfLines = 1, selectable, style, valueStyle }: ListItemValueProps) {
  const { spacing } = useTheme()
  const cell: ViewStyle = {
    flex: 1,
    justifyContent: 'center',
    minHeight: numberOfLines === 1 ? 56 : 64,
    paddingVertical: spacing.md,
  }
  return (
    <View style={[cell, style]}>
      <Typography weight="regular" numberOfLines={numberOfLines} selectable={selectable} style={valueStyle}>
        {children}
      </Typography>
    </View>
  )
}

interface ListItemHeaderProps extends PropsWithChildren {
  numberOfLines?: number
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** The heading of the rows below it. */
export function ListItemHeader({ children, numberOfLines = 1, style, textStyle }: ListItemHeaderProps) {
  const { spacing } = useTheme()
  return (
    <View style={[{ flex: 1, paddingVertical: spacing.md }, style]}>
      <Typography variation="semibold.title.three" numberOfLines={numberOfLines} style={textStyle}>
        {children}
      </Typography>
    </View>
  )
}
