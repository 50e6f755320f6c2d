import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { LiveRegion } from '../LiveRegion'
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
  const isError = Boolean(children) && color === colors.inputHelperTextError
  const message = useShownMessage(isError)
  const text = children ? (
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
  ) : null
  return (
    <View ref={message} style={[{ minHeight: spacing.xxs + 20 }, style]}>
      {/* Only what is wrong is news. "Required" comes back whenever a field was corrected or its form was sent. */}
      {!isError && text}
      <LiveRegion text={isError && children}>{isError && text}</LiveRegion>
    </View>
  )
}
