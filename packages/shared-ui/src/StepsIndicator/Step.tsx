/*
 * Draws one step as a circle with its label centred below. Two progress values drive the
 * animation: one colours the ring once the step is reached, the other fills the circle and lifts
 * the check mark into place. A completed step shows the check mark even where numbers are wanted.
 */
import { CheckSolid } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated'
import { useProgress } from '../field/useProgress'
import { Typography } from '../Typography'

interface StepProps {
  /** Counted from 1. */
  number: number
  label: string
  active: boolean
  completed: boolean
  showStepNum: boolean
}

const SIZE = 24
/**
 * Wider than the circle, which alone sets the width of the step. The label's left margin of (24 -
 * 150) / 2 = -63 centres it, and it hangs over the neighbouring bars' space.
 */
const LABEL_WIDTH = 150

/** A circle with the step's number, later a check mark, over its label. */
export function Step({ number, label, active, completed, showStepNum }: StepProps) {
  const { colors, colorByMode } = useTheme()
  // Without numbers, the active step would be an empty ring, so it is filled instead.
  const isMarked = active && !showStepNum
  const reached = useProgress(active || completed)
  const filled = useProgress(completed || isMarked)

  const ringColors = [colors.borderLow, colors.primary]
  const fillColors = ['transparent', colors.primary]
  // A marked step takes its full colour at once; only completion blends the fill in.
  const circleLook = useAnimatedStyle(() => ({
    borderColor: interpolateColor(reached.get(), [0, 1], ringColors),
    backgroundColor: isMarked ? fillColors[1] : interpolateColor(filled.get(), [0, 1], fillColors),
  }))
  // At a progress of 0.25 the mark has a quarter of its opacity and sits 12 below its place. The
  // circle's hidden overflow clips it on the way up.
  const checkLook = useAnimatedStyle(() => ({
    opacity: filled.get(),
    transform: [{ translateY: 16 * (1 - filled.get()) }],
  }))

  return (
    <View style={{ width: SIZE, minHeight: 48 }}>
      <Animated.View
        style={[
          {
            width: SIZE,
            height: SIZE,
            alignItems: 'center',
            justifyContent: 'center',
            overflow: 'hidden',
            borderWidth: 2,
            borderRadius: SIZE / 2,
          },
          circleLook,
        ]}
      >
        {completed ? (
          <Animated.View style={checkLook}>
            <CheckSolid size={16} color={colorByMode('white', 'gray900')} />
          </Animated.View>
        ) : (
          showStepNum && (
            <Typography
              variation="semibold.body.small"
              style={{ color: active ? colors.primary : colorByMode('gray600', 'gray300') }}
            >
              {number}
            </Typography>
          )
        )}
      </Animated.View>
      <Typography
        variation="semibold.caption.medium"
        color={active || completed ? 'primary' : 'iconTier4'}
        style={{ width: LABEL_WIDTH, marginTop: 8, marginLeft: (SIZE - LABEL_WIDTH) / 2, textAlign: 'center' }}
      >
        {label}
      </Typography>
    </View>
  )
}
