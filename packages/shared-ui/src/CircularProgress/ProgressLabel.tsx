import { useEffect, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { plainText } from '../Text/plainText'
import { Typography, type TypographyProps } from '../Typography'

export type LabelVariation = 'percentage' | 'number' | 'none'

interface ProgressLabelProps extends Omit<TypographyProps, 'children'> {
  /** Between 0 and 100. */
  progress: number
  labelVariation: LabelVariation
  /** Takes the label's place when all is done; without one the label stays. */
  icon?: ReactNode
}

/** What stands inside a ring. */
export function ProgressLabel({ progress, labelVariation, icon, ...text }: ProgressLabelProps) {
  const { iconStyle, labelStyle } = useHandOver(progress === 100, Boolean(icon))
  // A blank keeps the height of the text.
  const number = labelVariation === 'none' ? ' ' : progress
  const unit = labelVariation === 'percentage' ? '%' : ' '
  return (
    <>
      <Animated.View style={[styles.layer, iconStyle]}>{icon}</Animated.View>
      <Animated.View style={[styles.layer, labelStyle]}>
        <Typography {...plainText} numberOfLines={1} {...text}>{`${number}${unit}`}</Typography>
      </Animated.View>
    </>
  )
}

/** First the label leaves, then the icon comes; back they change places together. */
function useHandOver(isComplete: boolean, hasIcon: boolean) {
  const icon = useSharedValue(0)
  const label = useSharedValue(1)

  useEffect(() => {
    const spring = { overshootClamping: true }
    if (isComplete && hasIcon) {
      const showIcon = (finished?: boolean) => {
        'worklet'
        if (finished) icon.set(withSpring(1, spring))
      }
      label.set(withSpring(0, spring, showIcon))
    } else {
      icon.set(withSpring(0, spring))
      label.set(withSpring(1, spring))
    }
  }, [icon, label, isComplete, hasIcon])

  const iconStyle = useAnimatedStyle(() => ({
    opacity: icon.get(),
    transform: [{ translateY: 4 - 4 * icon.get() }, { scale: 0.7 + 0.3 * icon.get() }],
  }))
  const labelStyle = useAnimatedStyle(() => ({
    opacity: label.get(),
    transform: [{ translateY: 4 * label.get() - 4 }],
  }))
  return { iconStyle, labelStyle }
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
