/*
 * Asks for a thumb down or up through a `Rating` of two items, of which one at most is filled. The
 * choice itself stays with the caller: `value` comes in and `onSelected` reports a press. Hovering
 * previews nothing here.
 */
import { ThumbsDown, ThumbsUp } from '@habitra/icons'
import { useOwnTexts, useTheme } from '@habitra/shared-ui'
import type { ThemeColor } from '@habitra/tokens'
import { View, type ViewStyle } from 'react-native'
import { Rating, type RatingProps } from './Rating'
import { english, spanish } from './strings'

export interface LikeButtonGroupProps extends Pick<
  RatingProps,
  'value' | 'onSelected' | 'disabled' | 'showLabelText' | 'label'
> {
  /** As two joined buttons; bare icons otherwise. */
  variant?: 'button'
  /** Of the chosen thumb and of the text. */
  color?: ThemeColor
}

/** Thumbs down, which is 0, or up, which is 1. */
export function LikeButtonGroup({ variant, color = 'primary', ...props }: LikeButtonGroupProps) {
  const { colors, colorByMode, rounding, spacing } = useTheme()
  const texts = useOwnTexts(english, spanish)

  // As buttons, the two share one edge: the second has no left border, or the line between them
  // would be twice as thick. Only the outer corners are rounded.
  const getItemStyle = (isFirst: boolean): ViewStyle =>
    variant === 'button'
      ? {
          paddingVertical: spacing.xs,
          paddingHorizontal: spacing.md,
          borderWidth: 1,
          borderColor: colors.borderLow,
          ...(isFirst
            ? { borderTopLeftRadius: rounding.md, borderBottomLeftRadius: rounding.md }
            : { borderTopRightRadius: rounding.md, borderBottomRightRadius: rounding.md, borderLeftWidth: 0 }),
        }
      : { marginRight: spacing.xxs }

  // With no choice, `value` is -1 and finds no entry in `thumbs`, so the text falls back to
  // `texts.like`; 1 gives the second entry.
  return (
    <Rating
      {...props}
      radio
      allowHover={false}
      numItems={2}
      getLabelText={(value) => texts.thumbs[value] ?? texts.like}
      labelTextStyle={{ color: colors[color] }}
      renderItem={(item, isFilled) => {
        const Thumb = item === 0 ? ThumbsDown : ThumbsUp
        return (
          <View style={getItemStyle(item === 0)}>
            <Thumb size={24} color={isFilled ? colors[color] : colorByMode('gray600', 'gray400')} />
          </View>
        )
      }}
    />
  )
}
