import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

const light = { ground: '#E3F3F5', line: '#1E717B', wall: '#FFFFFF', lit: '#FFC978', heart: '#F2855A' }
const dark = { ground: '#24414A', line: '#9BD9E0', wall: '#2B3139', lit: '#D9A24F', heart: '#F2855A' }

const CommunityImageLight = () => <CommunityImage colors={light} />
const CommunityImageDark = () => <CommunityImage colors={dark} />

/** Houses that are lived in, for a community without a photo that can be shown. */
export const CommunityTileIllustration = () =>
  useTheme().isDarkMode ? <CommunityImageDark /> : <CommunityImageLight />

function CommunityImage({ colors: { ground, line, wall, lit, heart } }: { colors: typeof light }) {
  const drawn = { stroke: line, strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const
  return (
    <Svg aria-hidden width={111} height={143} viewBox="0 0 111 143" fill="none">
      <Rect x={3} y={14} width={105} height={118} rx={40} fill={ground} />
      <Path d="M18 122V66h26v56M68 122V52h26v70" fill={wall} {...drawn} />
      <Path d="M36 122V40l20-14 20 14v82z" fill={wall} {...drawn} />
      <Path d="M10 122h91" {...drawn} />
      <Path d="M49 122v-16a7 7 0 0 1 14 0v16" fill={ground} {...drawn} />
      {windows.map(([x, y, isLit]) => (
        <Rect key={`${x} ${y}`} x={x} y={y} width={8} height={10} rx={2} fill={isLit ? lit : ground} {...drawn} />
      ))}
      <Path d="M24 49l-5-5a3.6 3.6 0 0 1 5-5 3.6 3.6 0 0 1 5 5z" fill={heart} />
      <Path d="M90 34l-4-4a2.9 2.9 0 0 1 4-4 2.9 2.9 0 0 1 4 4z" fill={heart} />
      <Circle cx={73} cy={20} r={2} fill={line} />
      <Circle cx={34} cy={26} r={1.6} fill={line} />
      <Circle cx={99} cy={46} r={1.6} fill={heart} />
    </Svg>
  )
}

const windows: [x: number, y: number, isLit?: boolean][] = [
  [45, 48, true],
  [59, 48],
  [45, 66],
  [59, 66, true],
  [45, 84],
  [59, 84],
  [24, 76],
  [24, 96, true],
  [82, 64],
  [82, 84, true],
  [82, 102],
]
