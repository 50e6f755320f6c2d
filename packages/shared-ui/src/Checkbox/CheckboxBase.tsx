import { CheckSolid, Dash } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useImperativeHandle, type Ref } from 'react'
import type { PressableProps, StyleProp, ViewStyle } from 'react-native'
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated'
import { pressBySpace } from '../field/toggleKeys'
import { useProgress } from '../field/useProgress'
import { PressableOpacity } from '../PressableOpacity'

/** "mixed": some of what the box stands for is chosen. */
export type CheckedState = boolean | 'mixed'

export interface CheckboxHandle {
  isIndeterminate: boolean
  checked?: CheckedState
  setChecked: (checked: CheckedState) => void
}

export interface CheckboxBaseProps {
  ref?: Ref<CheckboxHandle>
  /** The id of the box. An element with that id and "Label" behind it labels the box, if there is one. */
  name?: string
  checked?: CheckedState
  onChangeChecked?: (checked: CheckedState) => void
  disabled?: boolean
  ariaRequired?: boolean
  ariaInvalid?: boolean
  /** The id of another element that labels the box. */
  labelID?: string
  'aria-label'?: string
  accessibilityHint?: string
  /** Laid over the box's own properties; the style is that of the square. */
  checkboxProps?: Omit<PressableProps, 'style' | 'children'> & { style?: StyleProp<ViewStyle> }
  testID?: string
  /** Of the press area around the square. */
  style?: StyleProp<ViewStyle>
}

/** What a press makes of a box. */
export const toggled = (checked?: CheckedState): CheckedState => checked === 'mixed' || !checked

/** The box alone. It never changes by itself. */
export function CheckboxBase({
  ref,
  name,
  checked,
  onChangeChecked,
  disabled = false,
  ariaRequired,
  ariaInvalid,
  labelID,
  checkboxProps: { style: squareStyle, ...checkboxProps } = {},
  style,
  ...props
}: CheckboxBaseProps) {
  const { colors, colorByMode, rounding } = useTheme()
  const progress = useProgress(Boolean(checked))
  useImperativeHandle(ref, () => ({
    isIndeterminate: checked === 'mixed',
    checked,
    setChecked: (state) => onChangeChecked?.(state),
  }))

  const press = () => {
    if (!disabled) onChangeChecked?.(toggled(checked))
  }
  const fill = [colors.backgroundContainer, colors.primary]
  const border = [colorByMode('gray300', 'gray400'), colors.primary]
  const enabledLook = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], fill),
    borderColor: interpolateColor(progress.get(), [0, 1], border),
  }))
  const markLook = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: 2 * (1 - progress.get()) }],
  }))
  const disabledLook = {
    backgroundColor: colorByMode('gray200', 'gray900'),
    borderColor: colorByMode('gray400', 'gray700'),
  }
  const mark = { size: 20, color: disabled ? disabledLook.borderColor : colorByMode('white', 'gray900') }

  return (
    <PressableOpacity
      id={name}
      role="checkbox"
      aria-checked={checked ?? false}
      aria-live="assertive"
      aria-labelledby={labelID ?? (name && `${name}Label`)}
      aria-required={ariaRequired}
      aria-invalid={ariaInvalid}
      {...props}
      {...pressBySpace(press)}
      {...checkboxProps}
      disabled={disabled}
      onPress={press}
      style={[
        { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: rounding.sm },
        style,
      ]}
    >
      <Animated.View
        style={[
          {
            alignItems: 'center',
            justifyContent: 'center',
            width: 24,
            height: 24,
            borderWidth: 1,
            borderRadius: rounding.sm,
          },
          disabled ? disabledLook : enabledLook,
          squareStyle,
        ]}
      >
        <Animated.View style={markLook}>
          {checked === true && <CheckSolid {...mark} />}
          {checked === 'mixed' && <Dash {...mark} />}
        </Animated.View>
      </Animated.View>
    </PressableOpacity>
  )
}
