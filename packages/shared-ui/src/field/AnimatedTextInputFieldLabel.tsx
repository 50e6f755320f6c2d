import { useEffect, type ReactNode } from 'react'
import { StyleSheet, type PressableProps, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring, type SharedValue } from 'react-native-reanimated'
import { InputLabel } from './InputLabel'
import { PressableOpacity } from '../PressableOpacity'
import { adornmentInset } from './useTextInputStyles'

interface AnimatedTextInputFieldLabelProps {
  children?: ReactNode
  id?: string
  labelTopPosition: SharedValue<number>
  isFocused?: boolean
  hasValue?: boolean
  /** How many lines it may take while it stands in the place of the text. */
  restingLines?: number
  onPress?: PressableProps['onPress']
  error?: boolean
  disabled?: boolean
  hasStartAdornment?: boolean
  labelStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** Hidden from screen readers: the control below has the label for its name. */
export function AnimatedTextInputFieldLabel({
  children,
  id,
  labelTopPosition,
  isFocused = false,
  hasValue = false,
  restingLines = 1,
  onPress,
  error,
  disabled = false,
  hasStartAdornment = false,
  labelStyle,
  style,
}: AnimatedTextInputFieldLabelProps) {
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: labelTopPosition.get() }] }))
  const isRaised = isFocused || hasValue
  const left = disabled || hasStartAdornment ? adornmentInset : 16

  return (
    <Animated.View aria-hidden pointerEvents="box-none" style={[styles.label, { left }, position, style]}>
      <PressableOpacity disabled={disabled} onPress={onPress} tabIndex={-1} style={{ maxWidth: '100%' }}>
        <InputLabel
          id={id}
          numberOfLines={isRaised ? 1 : restingLines}
          focused={isRaised}
          error={error}
          disabled={disabled}
          style={labelStyle}
        >
          {children}
        </InputLabel>
      </PressableOpacity>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  label: { position: 'absolute', top: 0, zIndex: 1, alignItems: 'flex-start' },
})

export interface LabelPositionOptions {
  isFocused: boolean
  hasValue: boolean
  autocomplete?: boolean
  /** The label's distance from the top of the box, for boxes that aren't as high as a text field. */
  getLabelTopPosition?: (isFocused: boolean, isFilled: boolean) => number
}

const getTextFieldLabelTop = (isFocused: boolean, isFilled: boolean) => (isFocused || isFilled ? 4 : 18)

export function useAnimatedTextInputFieldLabel({
  isFocused,
  hasValue,
  autocomplete = false,
  getLabelTopPosition = getTextFieldLabelTop,
}: LabelPositionOptions) {
  const labelTopPosition = useSharedValue(getLabelTopPosition(isFocused, hasValue))
  const target = getLabelTopPosition(isFocused, hasValue || autocomplete)
  useEffect(() => labelTopPosition.set(withSpring(target, labelSpring)), [labelTopPosition, target])
  return { labelTopPosition }
}

/** Friction 10 and tension 80. With the library's own mass the label would swing over the edge of the box. */
const labelSpring = { stiffness: 375, damping: 31, mass: 1 }
