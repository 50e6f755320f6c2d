import Svg, { Path } from 'react-native-svg'
import type { IconComponent } from './createIcon'

/** An icon of our own, in the manner of the others: round lines, 16 wide, on a square of 256. */
export const createDrawing = (lines: string, lineWidth = 16): IconComponent =>
  function Icon({ color, size = 24, ...props }) {
    return (
      <Svg fill="none" {...props} width={size} height={size} viewBox="0 0 256 256">
        <Path d={lines} stroke={color} strokeWidth={lineWidth} strokeLinecap="round" strokeLinejoin="round" />
      </Svg>
    )
  }
