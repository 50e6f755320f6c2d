import { useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import type { NumberProp } from 'react-native-svg'
import Svg, { Circle, G, Path, Rect } from 'react-native-svg'

interface IllustrationProps {
  width?: NumberProp
  height?: NumberProp
}

type Palette = Record<'badge' | 'ring' | 'device' | 'button' | 'symbol' | 'hand' | 'line', string>

const light: Palette = {
  badge: '#E3F4F5',
  ring: '#9AD3D7',
  device: '#1B8F97',
  button: '#32A6AE',
  symbol: '#FFFFFF',
  hand: '#B4BCC6',
  line: '#8A95A3',
}
const dark: Palette = {
  badge: '#20383C',
  ring: '#3E7C82',
  device: '#6FD0D6',
  button: '#2A8C93',
  symbol: '#FFFFFF',
  hand: '#6B7684',
  line: '#7C8896',
}

/** Light and dark forms of one drawing, as large as they are told. */
function drawIllustration(draw: (palette: Palette) => ReactNode) {
  return function Illustration({ width = 261, height = 296 }: IllustrationProps) {
    const { isDarkMode } = useTheme()
    return (
      <Svg aria-hidden width={width} height={height} viewBox="0 0 261 296" fill="none">
        {draw(isDarkMode ? dark : light)}
      </Svg>
    )
  }
}

/** Three devices, linked to the button that a hand presses. */
export const NoAutomationsIllustration = drawIllustration((palette) => (
  <>
    <Path
      d="M48 92c4 44 30 64 62 74M130 78v70M213 92c-4 44-30 64-62 74"
      stroke={palette.line}
      strokeWidth={2}
      strokeDasharray="2 7"
      strokeLinecap="round"
    />
    <Device x={48} y={56} palette={palette} lines={lamp} />
    <Device x={130} y={42} palette={palette} lines={lock} />
    <Device x={213} y={56} palette={palette} lines={thermometer} />
    <Circle cx={130} cy={190} r={42} fill={palette.button} />
    <Path d="m135 168-17 25h12l-4 19 17-25h-12Z" fill={palette.symbol} />
    <Hand palette={palette} />
    <Ornaments palette={palette} />
  </>
))

/** One tile that a hand presses, and the devices that it sets. */
export const NoScenesIllustration = drawIllustration((palette) => (
  <>
    <Device x={48} y={48} palette={palette} lines={lamp} />
    <Device x={130} y={48} palette={palette} lines={lock} />
    <Device x={213} y={48} palette={palette} lines={thermometer} />
    <Path
      d="M48 86v22h165V86M130 86v38"
      stroke={palette.line}
      strokeWidth={2}
      strokeDasharray="2 7"
      strokeLinecap="round"
    />
    <Rect x={68} y={132} width={125} height={84} rx={16} fill={palette.button} />
    <Path d="M141 178a21 21 0 1 1-17-29 17 17 0 0 0 17 29Z" fill={palette.symbol} />
    <Rect x={152} y={196} width={28} height={6} rx={3} fill={palette.symbol} opacity={0.6} />
    <Hand palette={palette} />
    <Ornaments palette={palette} />
  </>
))

const lamp = 'M-7 9h14M-4 15h8M-7 4a12 12 0 1 1 14 0v5H-7Z'
const lock = 'M-11-3h22v17h-22ZM-6-3v-5a6 6 0 0 1 12 0v5M0 4v3'
const thermometer = 'M-4 3v-14a4 4 0 0 1 8 0V3a7 7 0 1 1-8 0ZM0-5V8'

interface DeviceProps {
  x: number
  y: number
  palette: Palette
  lines: string
}

const Device = ({ x, y, palette, lines }: DeviceProps) => (
  <G x={x} y={y}>
    <Circle r={36} fill={palette.badge} />
    <Circle r={27} stroke={palette.ring} strokeWidth={2} strokeDasharray="1 6" strokeLinecap="round" />
    <Path d={lines} stroke={palette.device} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" />
  </G>
)

const Hand = ({ palette }: { palette: Palette }) => (
  <Path d="M122 222a8 8 0 0 1 16 0v28l24 6c9 2 13 8 12 17l-3 23h-44l-25-32c-5-7 4-15 11-9l9 8Z" fill={palette.hand} />
)

const Ornaments = ({ palette }: { palette: Palette }) => (
  <>
    <Circle cx={26} cy={150} r={4} stroke={palette.ring} strokeWidth={2} />
    <Circle cx={236} cy={186} r={5} stroke={palette.ring} strokeWidth={2} />
    <Circle cx={52} cy={236} r={3} fill={palette.ring} />
    <Path d="m40 190 2.5 6 6 2.5-6 2.5-2.5 6-2.5-6-6-2.5 6-2.5ZM214 232l2 5 5 2-5 2-2 5-2-5-5-2 5-2Z" fill="#F5C163" />
  </>
)
