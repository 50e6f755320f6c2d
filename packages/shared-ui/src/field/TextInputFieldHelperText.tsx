import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Typography } from '../Typography'
import { useShownMessage } from './refusedForm'

interface TextInputFieldHelperTextProps {
  children?: ReactNode
  id?: string
  color?: string
  style?: StyleProp<ViewStyle>
}

/** Keeps its line when there is nothing to say, so that nothing moves when there is. */
export function TextInputFieldHelperText({ children, id, color, style }: TextInputFieldHelperTextProps) {
  const { colors, spacing } = useTheme()
  const message = useShownMessage(Boolean(children) && color === colors.inputHelperTextError)
  return (
    <View ref={message} aria-live="polite" style={[{ minHeight: spacing.xxs + 20 }, style]}>
      {children ? (
        <Typography
          id={id}
          variation="regular.caption.medium"
          style={{
            color: color ?? colors.inputHelperText,
            paddingTop: spacing.xxs,
            marginLeft: spacing.md,
          }}
        >
          {children}
        </Typography>
      ) : null}
    </View>
  )
}
