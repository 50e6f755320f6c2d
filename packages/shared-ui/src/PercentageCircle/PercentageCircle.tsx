import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { safeguardProgress } from '../CircularProgress/safeguardProgress'

interface PercentageCircleProps {
  radius: number
  percent: number
  color?: string
  /** Of the part of the ring that isn't filled. */
  shadowColor?: string
  bgColor?: string
  borderWidth?: number
  children?: ReactNode
  containerStyle?: StyleProp<ViewStyle>
  outerCircleStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** A thin ring, filled clockwise from the top, around its content. */
export function PercentageCircle({
  radius,
  percent,
  color = '#f00',
  shadowColor = '#999',
  bgColor = '#e9e9ef',
  borderWidth = 2,
  children,
  containerStyle,
  outerCircleStyle,
  testID,
}: PercentageCircleProps) {
  const size = 2 * radius
  const ring = { cx: radius, cy: radius, r: radius - borderWidth / 2, strokeWidth: borderWidth }
  const length = 2 * Math.PI * ring.r
  const filled = (length * safeguardProgress(percent)) / 100

  return (
    <View testID={testID} style={[{ width: size, height: size }, outerCircleStyle]}>
      <Svg width={size} height={size} style={styles.ring}>
        <Circle {...ring} fill={bgColor} stroke={shadowColor} />
        {filled > 0 && <Circle {...ring} fill="none" stroke={color} strokeDasharray={[filled, length]} />}
      </Svg>
      <View style={[styles.content, containerStyle]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
