import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { plainText } from '../Text/plainText'
import { Typography, type TypographyProps } from '../Typography'
import { useHandOver } from './useHandOver'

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

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
