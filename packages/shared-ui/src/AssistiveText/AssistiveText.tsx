import { useTheme, type ThemeColor } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Typography } from '../Typography'

export type AssistiveTextStatus = 'gray' | 'info' | 'success' | 'warning' | 'error'

const textColors: Record<AssistiveTextStatus, ThemeColor> = {
  gray: 'textBody',
  info: 'infoText',
  success: 'successText',
  warning: 'warningText',
  error: 'errorText',
}

interface AssistiveTextProps {
  status?: AssistiveTextStatus
  /** Stands by itself, rounded all around. */
  floating?: boolean
  /** A text takes the colour of the status, anything else is drawn as it comes. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A short hint in a muted box, beside what it is about. */
export function AssistiveText({ status = 'gray', floating = true, children, style }: AssistiveTextProps) {
  const { colors, rounding, spacing } = useTheme()
  const bottomRadius = floating ? rounding.md : rounding.sm
  const box: ViewStyle = {
    backgroundColor: colors.backgroundMuted,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
    marginBottom: 2,
    borderRadius: rounding.md,
    borderBottomLeftRadius: bottomRadius,
    borderBottomRightRadius: bottomRadius,
  }
  return (
    <View style={[box, style]}>
      {typeof children === 'string' ? (
        <Typography variation="regular.caption.medium" color={textColors[status]} focusable>
          {children}
        </Typography>
      ) : (
        children
      )}
    </View>
  )
}
