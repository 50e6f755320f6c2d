import { useTheme } from '@habitra/tokens'
import type { Ref } from 'react'
import { Platform, Text as ToolkitText, type TextProps as ToolkitTextProps } from 'react-native'
import { useTextScaling } from './TextScalingConfig'
import { useTextProps, type TextStyleName } from './useTextProps'

export interface TextProps extends ToolkitTextProps, TextStyleName {
  ref?: Ref<ToolkitText>
  /** In the browser: whether the keyboard can reach the text. */
  tabIndex?: 0 | -1
}

export function Text({ type, variation, style, ...props }: TextProps) {
  const { colors } = useTheme()
  const { textStyles, ...accessibility } = useTextProps({ type, variation })
  return (
    <ToolkitText
      {...useTextScaling()}
      {...accessibility}
      {...props}
      style={[{ color: colors.textTitle }, textStyles, props.numberOfLines === 1 && wholeLetters, style]}
    />
  )
}

/** The browser cuts a single line at its box, and with it the hook of a "J" at its start. */
const wholeLetters: object = Platform.select({
  web: { minWidth: 0, overflow: 'clip', overflowClipMargin: 4 },
  default: {},
})
