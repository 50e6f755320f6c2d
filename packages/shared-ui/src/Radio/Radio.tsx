import { useTheme } from '@habitra/tokens'
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated'
import { useProgress } from '../field/useProgress'
import { RadioPressable, type RadioPressableProps } from './RadioPressable'

/** The style is that of the ring. */
export type RadioProps = Omit<RadioPressableProps, 'children'>

/** One radio button; which of them is selected is up to whoever puts them side by side. */
export function Radio({ style, ...props }: RadioProps) {
  const { colors, colorByMode } = useTheme()
  const { selected = false, disabled = false } = props
  const progress = useProgress(selected)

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
    <RadioPressable {...props}>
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
    </RadioPressable>
  )
}
