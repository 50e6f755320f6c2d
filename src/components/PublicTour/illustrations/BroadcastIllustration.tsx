/*
 * Draws three houses and two speech bubbles in the 260 by 200 units of `Drawing`, whose ground
 * lies at y 183, where the houses and the door end. Later shapes cover earlier ones: the left
 * house reaches x 86 and the middle one, painted after it, starts at 84. The colours passed in
 * follow the mode, those of `bright` don't.
 */
import { Path, Rect } from 'react-native-svg'
import { bright, Drawing } from './Drawing'

/** A house whose neighbours write to each other. */
export const BroadcastIllustration = () => (
  <Drawing>
    {({ paper, edge, soft }) => (
      <>
        <Path d="M24 183v-83a10 10 0 0 1 10-10h52v93zM176 183v-65h50a10 10 0 0 1 10 10v55z" fill={soft} />
        <Path d="M84 183V74a46 46 0 0 1 92 0v109z" fill={paper} stroke={edge} strokeWidth={3} />
        {windows.map(([x, y, isLit]) => (
          <Rect key={`${x} ${y}`} x={x} y={y} width={12} height={18} rx={6} fill={isLit ? bright.amber : edge} />
        ))}
        <Path d="M117 183v-32a13 13 0 0 1 26 0v32z" fill={bright.deep} />

        <Path
          d="M22 28h52a12 12 0 0 1 12 12v16a12 12 0 0 1-12 12h-6v13L54 68H22a12 12 0 0 1-12-12V40a12 12 0 0 1 12-12z"
          fill={bright.turquoise}
        />
        <Rect x={24} y={40} width={48} height={5} rx={2.5} fill={bright.white} />
        <Rect x={24} y={51} width={32} height={5} rx={2.5} fill={bright.white} />
        <Path
          d="M196 48h38a12 12 0 0 1 12 12v18a12 12 0 0 1-12 12h-20l-14 13V90h-4a12 12 0 0 1-12-12V60a12 12 0 0 1 12-12z"
          fill={paper}
          stroke={edge}
          strokeWidth={3}
          strokeLinejoin="round"
        />
        <Path d="M215 81l-9.5-9a6.5 6.5 0 0 1 9.5-9 6.5 6.5 0 0 1 9.5 9z" fill="#F2855A" />
      </>
    )}
  </Drawing>
)

/**
 * The top left corner of each window, 12 by 18. The pair x and y is also the React key, so it must
 * stay unique. The middle column has none at y 120: it would end at 138, where the door's arch
 * begins.
 */
const windows: [x: number, y: number, isLit?: boolean][] = [
  [38, 106],
  [58, 106],
  [38, 134],
  [58, 134, true],
  [102, 68, true],
  [124, 68],
  [146, 68],
  [102, 94],
  [124, 94],
  [146, 94, true],
  [102, 120, true],
  [146, 120],
  [188, 140],
  [206, 140, true],
]
