/*
 * Draws a round Bluetooth sign whose rim and strokes take the caller's color, while the disc's
 * fill follows the theme.
 */
import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, Path } from 'react-native-svg'

/** The sign of Bluetooth on a disc. */
export function BluetoothDisabledIcon({ color, size }: { color: string; size: number }) {
  const { colorByMode } = useTheme()
  // Shapes are laid out in a 56 by 56 box that scales to size. The rim reaches 27 + 0.75 = 27.75
  // from the centre, just inside the box's 28.
  return (
    <Svg width={size} height={size} viewBox="0 0 56 56" fill="none">
      <Circle cx={28} cy={28} r={27} stroke={color} strokeWidth={1.5} fill={colorByMode('gray050', 'gray700')} />
      <Path
        d="M22 23l12 10-6 5V18l6 5-12 10"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}
