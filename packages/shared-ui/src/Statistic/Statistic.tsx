/*
 * Stacks an optional icon, a title and a row with the formatted value into a block as wide as its
 * content. `formatValue` turns value, type and options into the text. Whether there is a top icon
 * decides most of the layout: it centres the column and displaces the left icon.
 */
import { formatValue, type FormatterOptions, type FormatType } from '@habitra/formatters'
import type { IconComponent, IconProps } from '@habitra/icons'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { HStack, VStack } from '../Stack'
import { plainText } from '../Text/plainText'
import { Typography } from '../Typography'

export interface StatisticProps {
  title?: ReactNode
  titleColor?: ThemeColor
  titleStyle?: StyleProp<TextStyle>
  value: number | string
  type: FormatType
  options?: FormatterOptions
  /** Of the icons and, beside one on its left, of the value. */
  valueColor?: ThemeColor
  valueStyle?: StyleProp<TextStyle>
  leftIcon?: IconComponent
  leftIconSize?: number
  leftIconProps?: Partial<IconProps>
  rightIcon?: IconComponent
  rightIconSize?: number
  rightIconProps?: Partial<IconProps>
  /** Puts everything below it, centred. */
  topIcon?: IconComponent
  topIconSize?: number
  spacing?: number
  alignment?: 'left' | 'right' | 'center'
}

/** A number with a caption. */
export function Statistic({
  title,
  titleColor = 'textCaption',
  titleStyle,
  value,
  type,
  options,
  valueColor,
  valueStyle,
  leftIcon,
  leftIconSize,
  leftIconProps,
  rightIcon,
  rightIconSize,
  rightIconProps,
  topIcon,
  topIconSize,
  spacing,
  alignment = 'left',
}: StatisticProps) {
  const theme = useTheme()
  // Parts the icons from the value, and the rows of the column too unless a top icon is set, which
  // narrows those to `xs`.
  const gap = spacing ?? theme.spacing.sm
  // For the icons, which need a definite colour. The value's text gets `valueColor` only beside a
  // visible left icon; otherwise it keeps the colour of its variation.
  const color = theme.colors[valueColor ?? 'textTitle']
  // A top icon wins over a left one, while the right icon is drawn in either case.
  const showsLeftIcon = Boolean(leftIcon && !topIcon)
  return (
    <VStack spacing={topIcon ? theme.spacing.xs : gap} align={topIcon ? 'center' : alignments[alignment]} style={hug}>
      <Icon icon={topIcon} size={topIconSize} color={color} />
      {typeof title === 'string' && title ? (
        <Typography variation="regular.caption.large" color={titleColor} style={titleStyle}>
          {title}
        </Typography>
      ) : (
        title
      )}
      <HStack spacing={gap} align="center">
        {showsLeftIcon && <Icon icon={leftIcon} size={leftIconSize} color={color} {...leftIconProps} />}
        <Typography
          {...plainText}
          variation="semibold.title.two"
          color={showsLeftIcon ? valueColor : undefined}
          style={valueStyle}
        >
          {formatValue(value, type, options)}
        </Typography>
        <Icon icon={rightIcon} size={rightIconSize} color={color} {...rightIconProps} />
      </HStack>
    </VStack>
  )
}

/**
 * Renders nothing without a component, so callers need no check. `leftIconProps` and
 * `rightIconProps` are spread after size and colour and can override both.
 */
const Icon = ({ icon: Component, ...props }: IconProps & { icon?: IconComponent }) =>
  Component && <Component {...props} />

const alignments = { left: 'start', right: 'end', center: 'center' } as const
/**
 * Without this, a column parent would stretch the block to its own width by default.
 */
const hug = { alignSelf: 'flex-start' } as const
