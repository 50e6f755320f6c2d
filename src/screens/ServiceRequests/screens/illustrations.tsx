/*
 * Draws the request screens' illustrations as inline SVG that follows the theme. Each component
 * takes its colours from usePalette on render, gathers the common outline style in drawn and
 * spreads it on the outlined shapes. Both are hidden from screen readers, so the words beside them
 * must carry the meaning.
 */
import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

/**
 * Colours are named by their part in the picture, so both themes can fill the same shapes.
 */
interface Palette {
  ground: string
  paper: string
  line: string
  accent: string
  warm: string
}

const light: Palette = { ground: '#E3F3F5', paper: '#FFFFFF', line: '#1E717B', accent: '#32A6AE', warm: '#FFC978' }
const dark: Palette = { ground: '#24414A', paper: '#2B3139', line: '#9BD9E0', accent: '#2A8C93', warm: '#D9A24F' }

/**
 * Reads the theme through a hook, so call it only while a component renders, and not behind a
 * condition.
 */
const usePalette = () => (useTheme().isDarkMode ? dark : light)

/** A clipboard on which everything is done, and the tools beside it. */
export function NoActiveRequestsIllustration() {
  const { ground, paper, line, accent, warm } = usePalette()
  // Without as const, 'round' would widen to string and no longer fit the cap and join props.
  const drawn = { stroke: line, strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const
  // On the ticks, stroke and strokeWidth come after the spread and so win over drawn; placed
  // before it, they would be lost.
  return (
    <Svg aria-hidden width={165} height={151} viewBox="0 0 165 151" fill="none">
      <Circle cx={82} cy={78} r={70} fill={ground} />
      <Rect x={46} y={26} width={74} height={100} rx={8} fill={paper} {...drawn} />
      <Rect x={68} y={18} width={30} height={16} rx={5} fill={accent} {...drawn} />
      <Path d="M58 52l5 5 9-10M58 76l5 5 9-10M58 100l5 5 9-10" {...drawn} stroke={accent} strokeWidth={3.5} />
      <Path d="M82 53h26M82 77h20M82 101h24" {...drawn} />
      <Path
        d="M112 134l24-32a12 12 0 0 1 2-16l3 10 9-3-1-10a12 12 0 0 1-3 22l-24 34a6 6 0 0 1-10-5z"
        fill={warm}
        {...drawn}
      />
      <Path d="M22 46l3-7 3 7 7 3-7 3-3 7-3-7-7-3z" fill={warm} />
      <Circle cx={146} cy={46} r={3} fill={accent} />
      <Circle cx={20} cy={104} r={2.5} fill={accent} />
    </Svg>
  )
}

/** A thumb up among stars. */
export function RateRequestIllustration() {
  const { ground, paper, line, accent, warm } = usePalette()
  const drawn = { stroke: line, strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const
  return (
    <Svg aria-hidden width={118} height={97} viewBox="0 0 118 97" fill="none">
      <Circle cx={59} cy={50} r={45} fill={ground} />
      <Rect x={32} y={46} width={14} height={34} rx={4} fill={accent} {...drawn} />
      <Path
        d="M46 50l13-24c8 0 11 6 9 13l-2 7h17a7 7 0 0 1 7 8l-4 20a8 8 0 0 1-8 6H54a8 8 0 0 1-8-6z"
        fill={paper}
        {...drawn}
      />
      <Path d="M98 10l3 8 8 3-8 3-3 8-3-8-8-3 8-3zM18 16l2 6 6 2-6 2-2 6-2-6-6-2 6-2z" fill={warm} />
      <Circle cx={108} cy={66} r={2.5} fill={accent} />
      <Circle cx={10} cy={62} r={2.5} fill={accent} />
    </Svg>
  )
}
