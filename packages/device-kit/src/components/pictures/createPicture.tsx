import { useTheme, type ThemeColor, type ThemeContextValue } from '@habitra/tokens'
import type { ComponentType, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Svg, { Circle, G } from 'react-native-svg'

/** A square picture of a device in one of its states, `size` wide. */
export type BadgePicture = ComponentType<{ size: number }>

/** The view box and the disc in it. */
type Disc = { box: number; center: number; radius: number; opacity?: number }

const fullDisc = (box: number): Disc => ({ box, center: box / 2, radius: box / 2 })

export const plain = fullDisc(256)
export const plain188 = fullDisc(188)
export const plain96 = fullDisc(96)
/** What a device raises stands on a smaller, coloured disc. */
export const alert: Disc = { box: 234.67, center: 118, radius: 106.667 }

/**
 * `draw` gives the marks on the disc. They are drawn as if it had a radius of 128 about the point 128, 128, with round
 * lines and no fill of their own.
 */
export function createPicture(
  disc: Disc,
  color: ThemeColor,
  draw: (colors: ThemeContextValue['colors'], isDarkMode: boolean) => ReactNode,
  testID?: string,
): BadgePicture {
  const { box, center, radius, opacity } = disc
  const transform = `translate(${center - radius} ${center - radius}) scale(${radius / 128})`
  return function Picture({ size }) {
    const { colors, isDarkMode } = useTheme()
    return (
      <Svg width={size} height={size} viewBox={`0 0 ${box} ${box}`} style={styles.picture} testID={testID}>
        <Circle cx={center} cy={center} r={radius} fill={colors[color]} opacity={opacity} />
        <G transform={transform} fill="none" strokeWidth={10} strokeLinecap="round" strokeLinejoin="round">
          {draw(colors, isDarkMode)}
        </G>
      </Svg>
    )
  }
}

const styles = StyleSheet.create({
  // The browser rounds the box to whole pixels, and would cut off the edge of a disc that fills it.
  picture: { overflow: 'visible' },
})
