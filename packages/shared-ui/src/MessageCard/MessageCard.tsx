import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Box } from '../Box'
import { Button } from '../Button'
import { Typography } from '../Typography'

export interface MessageCardProps {
  heading?: string
  headingStyle?: StyleProp<TextStyle>
  message?: string
  messageStyle?: StyleProp<TextStyle>
  /** Brings the button. */
  label?: string
  onPress?: () => void
  /** Draws the content in place of heading, message and button. */
  render?: (props: object) => ReactNode
  style?: StyleProp<ViewStyle>
}

/** A raised card with a message and one thing to do about it. */
export function MessageCard({
  heading,
  headingStyle,
  message,
  messageStyle,
  label,
  onPress,
  render,
  style,
}: MessageCardProps) {
  const { spacing } = useTheme()
  if (render) return <Box style={style}>{render({})}</Box>
  return (
    <Box style={style}>
      {heading && (
        <Typography
          variation="semibold.title.two"
          style={[{ fontSize: 22, lineHeight: 30, marginBottom: spacing.xxs }, headingStyle]}
        >
          {heading}
        </Typography>
      )}
      {message && (
        <Typography color="primary" style={[{ lineHeight: 30 }, messageStyle]}>
          {message}
        </Typography>
      )}
      {label && (
        <Button onPress={onPress} style={{ marginTop: spacing.sm }}>
          {label}
        </Button>
      )}
    </Box>
  )
}
