import { useTheme } from '@habitra/tokens'
import type { Ref } from 'react'
import { Text as ToolkitText, type TextProps as ToolkitTextProps } from 'react-native'
import { useTextScaling } from './TextScalingConfig'
import { useTextProps, type TextStyleName } from './useTextProps'

export interface TextProps extends ToolkitTextProps, TextStyleName {
  ref?: Ref<ToolkitText>
  /** In the browser: whether the keyboard can reach the text. */
  tabIndex?: 0 | -1
}

export function Text({ type, variation, numberOfLines, style, ...props }: TextProps) {
  const { colors } = useTheme()
  const { textStyles, lineStyles, ...accessibility } = useTextProps({ type, variation, numberOfLines })
  return (
    <ToolkitText
      {...useTextScaling()}
      {...accessibility}
      {...props}
      numberOfLines={numberOfLines}
      style={[{ color: colors.textTitle }, textStyles, lineStyles, style]}
    />
  )
}
