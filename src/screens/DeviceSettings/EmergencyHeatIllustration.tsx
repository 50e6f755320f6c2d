/*
 * Draws the emergency heat picture in the colours of the current theme. One factory holds the
 * drawing and is called once for each palette; the exported wrapper then picks the light or dark
 * result and hands its size props through.
 */
import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, Path } from 'react-native-svg'

interface IllustrationProps {
  width?: number
  height?: number
}

const shield = 'M40 16 60 23v15.5C60 51 51.5 60.5 40 65 28.5 60.5 20 51 20 38.5V23Z'
/**
 * Starts with an absolute "M", so it can be appended to the closed shield path and still be drawn
 * as a separate shape.
 */
const flame =
  'M41.5 26c1.2 5.6 8.7 8.7 8.7 17.5a10 10 0 0 1-20 0c0-4.4 2.5-6.9 4.4-10 .6 2.5 1.9 3.4 3.1 3.7.3-4.3 1.3-8.4 3.8-11.2Z'
const innerFlame = 'M40.5 41c.6 2.5 3.7 3.7 3.7 7.2a4 4 0 0 1-8.1 0c0-2.8 3.4-3.7 4.4-7.2Z'

/**
 * The colours are, in order, the disc, the outlines and the inner flame. The outlined path sets no
 * fill and inherits "none" from the Svg, which lets the disc show through.
 */
const drawIllustration = ([disc, outline, inner]: readonly [string, string, string]) =>
  function Illustration({ width = 80, height = 80 }: IllustrationProps) {
    return (
      <Svg width={width} height={height} viewBox="0 0 80 80" fill="none" aria-hidden>
        <Circle cx={40} cy={40} r={40} fill={disc} />
        <Path d={shield + flame} stroke={outline} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" />
        <Path d={innerFlame} fill={inner} />
      </Svg>
    )
  }

/**
 * Built once at module level: a component created during render would be a new type each time and
 * remount.
 */
export const EmergencyHeatIllustrationLight = drawIllustration(['#FCE8E9', '#C51B31', '#FF6669'])
export const EmergencyHeatIllustrationDark = drawIllustration(['#4E030D', '#FF6669', '#FFB3B5'])

/** A flame behind a shield. */
export function EmergencyHeatIllustration(props: IllustrationProps) {
  const { isDarkMode } = useTheme()
  return isDarkMode ? <EmergencyHeatIllustrationDark {...props} /> : <EmergencyHeatIllustrationLight {...props} />
}
