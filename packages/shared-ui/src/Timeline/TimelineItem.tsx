import { useTheme } from '@habitra/tokens'
import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import type { PropsWithChildren } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { Avatar, type AvatarProps } from '../Avatar'
import { HStack, VStack } from '../Stack'
import { plainText } from '../Text'
import { Typography, type TypographyProps } from '../Typography'

/** The card of one thing that happened. */
export function TimelineItem({ children }: PropsWithChildren) {
  const { colorByMode, rounding, shadows, spacing } = useTheme()
  const card = { ...shadows.xxs, padding: spacing.sm, borderRadius: rounding.md }
  return (
    <VStack align="start" spacing={spacing.sm} style={[card, { backgroundColor: colorByMode('gray075', 'gray800') }]}>
      {children}
    </VStack>
  )
}

export function TimelineItemHeader({ children }: PropsWithChildren) {
  const { spacing } = useTheme()
  return (
    <HStack align="center" spacing={spacing.xs}>
      {children}
    </HStack>
  )
}

/** A text comes before an icon, an icon before a picture. */
export function TimelineItemAvatar({
  text,
  icon,
  image,
  imageProps,
  truncateText,
  style,
}: Pick<AvatarProps, 'text' | 'icon' | 'image' | 'imageProps' | 'truncateText' | 'style'>) {
  if (text) return <Avatar size="medium" text={text} truncateText={truncateText} style={style} />
  if (icon) return <Avatar size="medium" icon={icon} style={style} />
  return image ? <Avatar size="medium" image={image} imageProps={imageProps} style={style} /> : null
}

export function TimelineItemTitle(props: TypographyProps) {
  const { colorByMode } = useTheme()
  return (
    <Typography
      {...plainText}
      type="title5"
      style={[shrinks, { color: colorByMode('gray700', 'gray050') }]}
      {...props}
    />
  )
}

export function TimelineItemTime({ date, style, ...props }: TypographyProps & { date: Date }) {
  const { colorByMode } = useTheme()
  if (!isValid(date)) return null
  return (
    <Typography
      {...plainText}
      type="title5"
      style={[{ flexShrink: 0, color: colorByMode('gray800', 'gray200') }, style]}
      {...props}
    >
      {format(date, 'h:mm a')}
    </Typography>
  )
}

export function TimelineItemDescription({ children, style }: PropsWithChildren<{ style?: StyleProp<TextStyle> }>) {
  const { colorByMode } = useTheme()
  return (
    <Typography type="body" style={[{ color: colorByMode('gray800', 'gray200') }, style]}>
      {children}
    </Typography>
  )
}

export const TimelineItemContent = ({ title, description }: { title?: string; description?: string }) => (
  <VStack style={shrinks}>
    <TimelineItemTitle>{title}</TimelineItemTitle>
    <TimelineItemDescription>{description}</TimelineItemDescription>
  </VStack>
)

/** Beside an avatar a long text takes more lines instead of leaving the card. */
const shrinks = { flexShrink: 1 }
