import { Circle, Path, Rect } from 'react-native-svg'
import { bright, Drawing } from '../../components/PublicTour'

/** A bell on the desk, below a calendar on which nothing is marked. */
export const ReservationEmptyIllustration = () => (
  <Drawing>
    {({ paper, edge, soft, ink }) => (
      <>
        <Rect x={70} y={22} width={120} height={96} rx={10} fill={paper} stroke={edge} strokeWidth={3} />
        <Path d="M70 46V32a10 10 0 0 1 10-10h100a10 10 0 0 1 10 10v14z" fill={bright.turquoise} />
        <Path d="M98 14v16M162 14v16" stroke={ink} strokeWidth={5} strokeLinecap="round" />
        {days.map(([x, y]) => (
          <Rect key={`${x} ${y}`} x={x} y={y} width={14} height={12} rx={3} fill={soft} />
        ))}
        <Path d="M88 171a42 42 0 0 1 84 0z" fill={bright.amber} />
        <Rect x={78} y={171} width={104} height={12} rx={4} fill={bright.deep} />
        <Rect x={127} y={119} width={6} height={12} fill={ink} />
        <Circle cx={130} cy={118} r={7} fill={ink} />
      </>
    )}
  </Drawing>
)

const days = [0, 1].flatMap((row) => [0, 1, 2, 3, 4].map((column) => [82 + column * 20.5, 58 + row * 20] as const))
