import { useTheme } from '@habitra/tokens'
import type { PressableProps, StyleProp, ViewStyle } from 'react-native'
import Animated, { interpolate, interpolateColor, useAnimatedStyle } from 'react-native-reanimated'
import { pressBySpace } from '../field/toggleKeys'
import { useProgress } from '../field/useProgress'
import { Pressable } from '../PressableOpacity'

export interface SwitchBaseProps {
  value?: boolean
  onValueChange?: (value: boolean) => void
  onBlur?: PressableProps['onBlur']
  disabled?: boolean
  /** Colours of the track when off and when on. */
  trackColor?: { false?: string; true?: string }
  /** The id of the switch; names it, too, when nothing else does. */
  name?: string
  /** What the screen reader calls the switch. */
  label?: string
  accessibilityHint?: string
  /** The id of the element that labels the switch. */
  labelID?: string
  ariaRequired?: boolean
  ariaInvalid?: boolean
  /** Whether the keyboard can reach the switch. */
  focusable?: boolean
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** The switch alone. It never moves by itself. */
export function SwitchBase({
  value = false,
  onValueChange,
  onBlur,
  disabled = false,
  trackColor,
  name,
  label,
  labelID,
  ariaRequired,
  ariaInvalid,
  focusable = true,
  style,
  ...props
}: SwitchBaseProps) {
  const { colors, rounding } = useTheme()
  const color = useProgress(value, value ? 1 : 0)
  const position = useProgress(value)
  const press = () => {
    if (!disabled) onValueChange?.(!value)
  }

  const track = [
    trackColor?.false ?? colors.switchInactiveBackground,
    trackColor?.true ?? colors.switchActiveBackground,
  ]
  const trackLook = useAnimatedStyle(() => ({
    backgroundColor: disabled ? colors.switchDisabledBackground : interpolateColor(color.get(), [0, 1], track),
  }))
  const handleLook = useAnimatedStyle(() => ({ left: interpolate(position.get(), [0, 1], [2, 17.75]) }))

  return (
    <Pressable
      id={name}
      role="checkbox"
      aria-checked={value}
      aria-live="assertive"
      aria-label={label || name}
      aria-labelledby={labelID}
      aria-required={ariaRequired}
      aria-invalid={ariaInvalid}
      {...props}
      {...pressBySpace(press)}
      tabIndex={focusable && !disabled ? 0 : -1}
      disabled={disabled}
      onPress={press}
      onBlur={onBlur}
      style={[{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 12 }, style]}
    >
      <Animated.View style={[{ width: 40, height: 24, borderRadius: 12, overflow: 'hidden' }, trackLook]}>
        <Animated.View
          style={[
            {
              position: 'absolute',
              top: 2,
              width: 20,
              height: 20,
              borderRadius: rounding.xl,
              backgroundColor: disabled ? colors.switchHandleDisabled : colors.switchHandle,
            },
            handleShadow,
            handleLook,
          ]}
        />
      </Animated.View>
    </Pressable>
  )
}

const handleShadow: ViewStyle = {
  shadowColor: '#000',
  shadowOffset: { width: 1, height: 1 },
  shadowOpacity: 0.15,
  shadowRadius: 1.41,
  elevation: 2,
}
