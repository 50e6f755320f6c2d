import type { IconComponent } from '@habitra/icons'
import { Chip, HStack, Typography, type ChipProps } from '@habitra/shared-ui'
import { useTheme, type TextVariation } from '@habitra/tokens'
import type { ComponentType, ReactNode } from 'react'
import type { DeviceCardSize } from '../../config/options'

export const deviceCardTitleSizeMap: Record<DeviceCardSize, TextVariation> = {
  small: 'semibold.title.five',
  large: 'semibold.title.three',
}

export const deviceCardSubtextSizeMap: Record<DeviceCardSize, TextVariation> = {
  small: 'regular.caption.medium',
  large: 'regular.caption.large',
}

/** Nothing for a device without a name: an empty heading would be read out as one. */
export const DeviceCardTitle = ({ cardSize, children }: { cardSize: DeviceCardSize; children: string }) =>
  children ? (
    <Typography variation={deviceCardTitleSizeMap[cardSize]} aria-level={2} numberOfLines={2} selectable={false}>
      {children}
    </Typography>
  ) : null

type SubtextProps = { cardSize: DeviceCardSize; text: string; iconLeft?: IconComponent; iconRight?: ComponentType }

export function DeviceCardSubtext({ cardSize, text, iconLeft: IconLeft, iconRight: IconRight }: SubtextProps) {
  const { colors, isDarkMode } = useTheme()
  const color = isDarkMode ? 'gray100' : 'gray700'
  return (
    <HStack spacing={4} align="center">
      {IconLeft && <IconLeft size={16} color={colors[color]} />}
      <Typography
        variation={deviceCardSubtextSizeMap[cardSize]}
        weight="regular"
        color={color}
        style={{ flexShrink: 1 }}
      >
        {text}
      </Typography>
      {IconRight && <IconRight />}
    </HStack>
  )
}

/** The status chip. A narrow phone gives it a second line: what a leak sensor says in Spanish takes two. */
export const DeviceCardSubtitle = ({
  color,
  children,
  chipProps,
}: Pick<ChipProps, 'color' | 'children'> & { chipProps?: ChipProps }) => (
  <Chip
    size="small"
    variation="outlined"
    color={color}
    textProps={{ numberOfLines: 2 }}
    {...chipProps}
    textStyle={[{ height: 'auto', lineHeight: 18 }, chipProps?.textStyle]}
    style={[{ height: 'auto', minHeight: 24, paddingVertical: 2 }, chipProps?.style]}
  >
    {children}
  </Chip>
)

export type DeviceCardStatusProps = {
  subtitle?: ReactNode
  subtitleColor?: ChipProps['color']
  subtitleProps?: ChipProps
}

/** A text gets the chip, an element stands as it is. */
export const DeviceCardStatus = ({ subtitle, subtitleColor, subtitleProps }: DeviceCardStatusProps) =>
  typeof subtitle === 'string' ? (
    <DeviceCardSubtitle color={subtitleColor} chipProps={subtitleProps}>
      {subtitle}
    </DeviceCardSubtitle>
  ) : (
    subtitle
  )
