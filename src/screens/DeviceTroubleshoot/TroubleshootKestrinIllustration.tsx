/*
 * Draws the hub as a fixed vector picture, in one of two palettes chosen by the theme's dark mode.
 */
import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

/**
 * Both palettes need the same keys, since the component destructures whichever it gets.
 */
const light = { front: '#FFFFFF', edge: '#5B6B73', logo: '#A9B7BD', button: '#D5DDE1', mark: '#1E717B' }
const dark = { front: '#22343B', edge: '#A9B7BD', logo: '#6F8189', button: '#3B5058', mark: '#9BD9E0' }

/** The front of the hub with the buttons to the right of its logo; the lower one is marked. */
export function TroubleshootKestrinIllustration() {
  // The picture is hidden from screen readers, so what it points out has to be said in text as
  // well.
  const { front, edge, logo, button, mark } = useTheme().isDarkMode ? dark : light
  return (
    <Svg aria-hidden width="100%" height={110} viewBox="0 0 260 110" fill="none">
      <Rect x={30} y={10} width={200} height={90} rx={16} fill={front} stroke={edge} strokeWidth={3} />
      <Path d="M64 60l16-14 16 14v16H64z" fill={logo} />
      <Rect x={106} y={56} width={56} height={8} rx={4} fill={logo} />
      <Circle cx={196} cy={38} r={8} fill={button} stroke={edge} strokeWidth={2} />
      <Circle cx={196} cy={70} r={8} fill={mark} />
      <Circle cx={196} cy={70} r={15} stroke={mark} strokeWidth={3} strokeDasharray={[5, 4]} />
    </Svg>
  )
}
