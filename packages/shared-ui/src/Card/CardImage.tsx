import { useTheme } from '@habitra/tokens'
import { Image, View, type ImageProps } from 'react-native'
import {
  CardIconBadge,
  DEFAULT_CARD_ICON_BADGE_ICON_SIZE,
  DEFAULT_CARD_ICON_BADGE_SIZE,
  type CardIconBadgeProps,
} from './CardIconBadge'

type ImageBadge = CardIconBadgeProps & {
  /** The edge of the picture that the badge hangs over. */
  position: 'top' | 'bottom'
}

interface CardImageProps extends ImageProps {
  /** Whether the card is a row. */
  horizontal?: boolean
  /** Width by height: one for all cards, or one for each direction. */
  aspectRatio?: number | { horizontal?: number; vertical?: number }
  iconBadgeLeft?: ImageBadge
  iconBadgeRight?: ImageBadge
}

/** A picture that fills one side of a card. */
export function CardImage({
  horizontal,
  aspectRatio,
  resizeMode = 'cover',
  iconBadgeLeft,
  iconBadgeRight,
  style,
  ...props
}: CardImageProps) {
  const ratio = typeof aspectRatio === 'object' ? aspectRatio[horizontal ? 'horizontal' : 'vertical'] : aspectRatio
  return (
    // Above the section that comes next, over which a badge may hang.
    <View style={[horizontal ? { flex: 1 } : { width: '100%' }, { zIndex: 1 }]}>
      <Image
        {...props}
        resizeMode={resizeMode}
        style={[{ width: '100%', height: ratio ? undefined : '100%', aspectRatio: ratio }, style]}
      />
      {iconBadgeLeft && <HangingBadge {...iconBadgeLeft} side="left" />}
      {iconBadgeRight && <HangingBadge {...iconBadgeRight} side="right" />}
    </View>
  )
}

function HangingBadge({ position, side, containerStyle, ...badge }: ImageBadge & { side: 'left' | 'right' }) {
  const { colors, shadows, spacing } = useTheme()
  const diameter = (badge.size ?? DEFAULT_CARD_ICON_BADGE_SIZE) + spacing.xs
  return (
    <CardIconBadge
      {...badge}
      containerStyle={(state) => [
        {
          position: 'absolute',
          [position]: -(badge.iconSize ?? DEFAULT_CARD_ICON_BADGE_ICON_SIZE),
          [side]: spacing.cardPadding,
          padding: spacing.xs,
          width: diameter,
          height: diameter,
          borderRadius: diameter,
          backgroundColor: colors.backgroundRaised,
        },
        shadows.light,
        typeof containerStyle === 'function' ? containerStyle(state) : containerStyle,
      ]}
    />
  )
}
