import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

export const CommunityWifiIllustration = () =>
  useTheme().isDarkMode ? <CommunityWifiIllustrationDark /> : <CommunityWifiIllustrationLight />

const CommunityWifiIllustrationLight = () => <Router line="#6A6E79" />
const CommunityWifiIllustrationDark = () => <Router line="#9A9EAA" />

/** A router with its signal above it, among sparkles. */
const Router = ({ line }: { line: string }) => (
  <Svg aria-hidden width={86} height={84} viewBox="0 0 86 84" fill="none">
    <Path
      d="M25 26a25.5 25.5 0 0 1 36 0M31 32.5a17 17 0 0 1 24 0M37 39a8.5 8.5 0 0 1 12 0M20 56V33M66 56V33"
      stroke={line}
      strokeWidth={2.5}
      strokeLinecap="round"
    />
    <Circle cx={43} cy={45} r={2.5} fill={line} />
    <Rect x={11} y={56} width={64} height={18} rx={5} stroke={line} strokeWidth={2.5} />
    <Path
      d="M20 65h.01M28 65h.01M36 65h.01M54 65h12M20 74v4M66 74v4"
      stroke={line}
      strokeWidth={3}
      strokeLinecap="round"
    />
    {sparkles.map(([x, y, size]) => (
      <Path key={x} fill="#32BDCD" d={getSparkle(x, y, size)} />
    ))}
  </Svg>
)

const sparkles = [
  [9, 14, 7],
  [76, 11, 6],
  [80, 45, 4],
  [5, 46, 4],
] as const

/** Four points around a centre. */
const getSparkle = (x: number, y: number, size: number) =>
  `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z`
