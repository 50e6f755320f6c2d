import { useTheme } from '@habitra/tokens'
import type { Ref } from 'react'
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native'
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated'
import { pressBySpace } from '../field/toggleKeys'
import { useProgress } from '../field/useProgress'

export interface RadioProps extends Omit<PressableProps, 'children' | 'style' | 'disabled' | 'onPress'> {
  ref?: Ref<View>
  selected?: boolean
  /** Called at every press, also on a radio button that is selected already. */
  onSelected?: () => void
  disabled?: boolean
  ariaRequired?: boolean
  /** The id of the element that labels the radio button. */
  labelID?: string
  /** Of the ring. */
  style?: StyleProp<ViewStyle>
}

/** One radio button; which of them is selected is up to whoever puts them side by side. */
export function Radio({
  selected = false,
  onSelected,
  disabled = false,
  ariaRequired,
  labelID,
  style,
  ...props
}: RadioProps) {
  const { colors, colorByMode } = useTheme()
  const progress = useProgress(selected)
  const press = () => {
    if (!disabled) onSelected?.()
  }

  const grey = colorByMode('gray400', 'gray700')
  const ringBorder = [colorByMode('gray300', 'gray400'), colors.primary]
  const dotBorder = [colors.gray300, disabled ? grey : colors.primary]
  const dotFill = [colors.white, disabled ? grey : colors.primary]
  const ringLook = useAnimatedStyle(() => ({
    borderColor: disabled ? grey : interpolateColor(progress.get(), [0, 1], ringBorder),
  }))
  const dotLook = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: 0.5 + progress.get() / 2 }],
    borderColor: interpolateColor(progress.get(), [0, 1], dotBorder),
    backgroundColor: interpolateColor(progress.get(), [0, 1], dotFill),
  }))

  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-live="assertive"
      aria-labelledby={labelID}
      aria-required={ariaRequired}
      {...pressBySpace(press)}
      disabled={disabled}
      onPress={press}
      {...props}
    >
      <Animated.View
        style={[
          {
            alignItems: 'center',
            justifyContent: 'center',
            width: 24,
            height: 24,
            borderWidth: 1,
            borderRadius: 12,
            backgroundColor: disabled ? colorByMode('gray200', 'black') : colors.backgroundContainer,
            opacity: disabled ? 0.5 : 1,
          },
          ringLook,
          style,
        ]}
      >
        <Animated.View style={[{ width: 14, height: 14, borderWidth: 1, borderRadius: 7 }, dotLook]} />
      </Animated.View>
    </Pressable>
  )
}
