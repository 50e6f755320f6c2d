import { useTheme, type TextVariation } from '@habitra/tokens'
import type { ComponentType } from 'react'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { plainText } from '../Text'
import { Typography } from '../Typography'

export interface MenuItemContentProps {
  label: string
  /** Before the label. */
  StartAdornment?: ComponentType<{ color: string }>
  /** At the far end of the row. */
  EndAdornment?: ComponentType<{ color: string }>
  /** Of the label and of what stands beside it. */
  color?: string
  labelStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** What a row of any menu shows. */
export function MenuItemContent({
  label,
  StartAdornment,
  EndAdornment,
  color,
  variation = 'semibold.title.five',
  labelStyle,
  style,
}: MenuItemContentProps & { variation?: TextVariation }) {
  const { colors, spacing } = useTheme()
  const iconColor = color ?? colors.textTitle
  return (
    <View
      style={[
        { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.xs, paddingHorizontal: spacing.md },
        style,
      ]}
    >
      {StartAdornment && (
        <View style={{ marginRight: 12 }}>
          <StartAdornment color={iconColor} />
        </View>
      )}
      <Typography
        {...plainText}
        variation={variation}
        selectable={false}
        style={[{ flexShrink: 1 }, color ? { color } : undefined, labelStyle]}
      >
        {label}
      </Typography>
      {EndAdornment && (
        <View style={{ marginLeft: 'auto' }}>
          <EndAdornment color={iconColor} />
        </View>
      )}
    </View>
  )
}
