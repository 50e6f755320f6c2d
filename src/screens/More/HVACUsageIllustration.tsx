/*
 * Draws an open envelope with a letter, on which stacked bars stand for the months. One factory
 * makes a component for each set of colours, and the exported component picks between them by the
 * theme.
 */
import { useTheme } from '@habitra/native-ui'
import Svg, { Path, Rect } from 'react-native-svg'

interface Colours {
  envelope: string
  flap: string
  paper: string
  outline: string
  heating: string
  cooling: string
}

/**
 * Called at the top of the module and not while rendering: a component made anew at each render
 * would be mounted anew each time. The shapes are painted in order, so the envelope's front, drawn
 * last, covers the foot of the letter.
 */
const drawIllustration = ({ envelope, flap, paper, outline, heating, cooling }: Colours) =>
  function Illustration() {
    const line = { stroke: outline, strokeWidth: 2.5, strokeLinejoin: 'round' } as const
    return (
      <Svg width={200} height={160} viewBox="0 0 200 160" fill="none" aria-hidden>
        <Path d="M30 66 100 18l70 48v78a6 6 0 0 1-6 6H36a6 6 0 0 1-6-6Z" fill={flap} {...line} />
        <Rect x={48} y={30} width={104} height={100} rx={6} fill={paper} {...line} />
        {months.map(([heat, cold], month) => (
          <Bar key={month} x={60 + 15 * month} heat={heat} cold={cold} heating={heating} cooling={cooling} />
        ))}
        <Path d="m30 74 70 44 70-44v70a6 6 0 0 1-6 6H36a6 6 0 0 1-6-6Z" fill={envelope} {...line} />
      </Svg>
    )
  }

/** How much of each month's energy went into heating and into cooling. */
const months = [
  [30, 4],
  [22, 6],
  [12, 12],
  [5, 24],
  [4, 34],
  [12, 14],
] as const

interface BarProps extends Pick<Colours, 'heating' | 'cooling'> {
  x: number
  heat: number
  cold: number
}

/**
 * The bars stand on y = 82 and y grows downwards, so heating sits on top of cooling. The first
 * month, 30 and 4, has heating from 48 to 78 and cooling from 78 to 82.
 */
const Bar = ({ x, heat, cold, heating, cooling }: BarProps) => (
  <>
    <Rect x={x} y={82 - heat - cold} width={8} height={heat} rx={2} fill={heating} />
    <Rect x={x} y={82 - cold} width={8} height={cold} rx={2} fill={cooling} />
  </>
)

const HVACUsageLightIllustration = drawIllustration({
  envelope: '#DCE7F5',
  flap: '#B9CDE6',
  paper: '#FFFFFF',
  outline: '#2A3A4F',
  heating: '#F2784B',
  cooling: '#3C8DDE',
})
const HVACUsageDarkIllustration = drawIllustration({
  envelope: '#33435A',
  flap: '#26344A',
  paper: '#E9EEF5',
  outline: '#A9BDD6',
  heating: '#E8693A',
  cooling: '#2F7FD0',
})

/** A letter with the months' energy use. */
export function HVACUsageIllustration() {
  const { isDarkMode } = useTheme()
  return isDarkMode ? <HVACUsageDarkIllustration /> : <HVACUsageLightIllustration />
}
