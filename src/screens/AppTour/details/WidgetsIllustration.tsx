/*
 * Draws the dashboard picture as one SVG in a 347 by 200 coordinate space, the same proportions as
 * Panel, so it scales without distortion. Shapes are painted in source order: background, phone,
 * then cards with their contents on top. The phone outline spans x 118 to 229 and y 12 to 233, so
 * its lower end is cut off at 200. Cards are placed against those edges, and several deliberately
 * cross them.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg'
import { Panel } from './Panel'

/** A phone with the cards of the dashboard, some of which don't keep to it. */
export const WidgetsIllustration = () => (
  <Panel>
    <Svg width="100%" height="100%" viewBox="0 0 347 200" fill="none">
      <G>
        <Rect width={347} height={200} rx={12} fill="#DBBCE3" />
        <Path
          d="M141 12h65a23 23 0 0 1 23 23v175a23 23 0 0 1-23 23h-65a23 23 0 0 1-23-23V35a23 23 0 0 1 23-23Z"
          fill="#F5F7FA"
          stroke="#9A9EAA"
          strokeWidth={2}
        />
        {dots.map(([x, y]) => (
          <Circle key={`${x} ${y}`} cx={x} cy={y} r={2.3} fill="#A85FBD" />
        ))}
        <Tiles />
        <Devices />
        <Messages />
        <LowestCards />
        {squares.map(([x, y, size, opacity]) => (
          <Rect key={`${x} ${y}`} x={x} y={y} width={size} height={size} rx={4} fill="#FFFFFF" opacity={opacity} />
        ))}
        {[300, 317, 334].map((x) => (
          <Circle key={x} cx={x} cy={18} r={6} fill="#E2C9E9" />
        ))}
      </G>
    </Svg>
  </Panel>
)

/**
 * Each pair is a centre, three to the left of the phone and three to the right, 10 apart. Both
 * coordinates go into the key because y repeats within a row.
 */
const dots = [
  [85, 62],
  [95, 62],
  [105, 62],
  [243, 150],
  [253, 150],
  [263, 150],
] as const

/**
 * Each entry is x, y, size and opacity. The last two run past the right edge at 347, as 306 + 52 =
 * 358 and 328 + 40 = 368, and are clipped there.
 */
const squares = [
  [18, 24, 36, 0.2],
  [58, 104, 24, 0.15],
  [14, 142, 42, 0.1],
  [306, 62, 52, 0.15],
  [328, 136, 40, 0.2],
] as const

/**
 * Each entry is x, y, size, fill and stroke. The stroke colour is also the React key, so no two
 * tiles may share one. The last tile ends at 211 + 32 = 243, beyond both its card (236) and the
 * phone (229).
 */
const tiles = [
  [136, 34, 26, '#FDEF72', '#F7CC50'],
  [166, 34, 15, '#A0CCF8', '#4D7CDB'],
  [166, 53, 15, '#FFBE66', '#FF9200'],
  [185, 40, 22, '#7BB972', '#0A8930'],
  [211, 36, 32, '#C28FD1', '#A85FBD'],
] as const

/**
 * The card has to come before the tiles, or it would cover them.
 */
const Tiles = () => (
  <>
    <Rect x={128} y={28} width={108} height={46} rx={8} fill="#EBEEF4" stroke="#C3B7DF" strokeWidth={2} />
    {tiles.map(([x, y, size, fill, stroke]) => (
      <Rect key={stroke} x={x} y={y} width={size} height={size} rx={4} fill={fill} stroke={stroke} strokeWidth={1.5} />
    ))}
  </>
)

/**
 * The three discs sit 28 apart on the card's middle line, 126 + 38 / 2 = 145, with the larger one
 * at the card's centre, x 174. The paths after them use absolute coordinates, so moving a disc
 * means moving its symbol too.
 */
const Devices = () => (
  <>
    <Rect x={128} y={126} width={92} height={38} rx={8} fill="#EBEEF4" stroke="#C3B7DF" strokeWidth={2} />
    {[
      [146, 10],
      [174, 14],
      [202, 10],
    ].map(([x, r]) => (
      <Circle key={x} cx={x} cy={145} r={r} fill="#FBFCFD" stroke="#C3B7DF" strokeWidth={1.5} />
    ))}
    <Path d="M147 138c1 3 4 4 4 8a5 5 0 0 1-10 0c0-3 2-4 3-6 1 1 2 1 2 1 0-1 0-2 1-3Z" fill="#EE7850" />
    <Path d="M146 144c0 1 2 2 2 4a2 2 0 0 1-4 0c0-2 2-3 2-4Z" fill="#FFFFFF" opacity={0.4} />
    <Path d="M170 143v-3a4 4 0 0 1 8 0v3" stroke="#F3AB47" strokeWidth={2} />
    <Path d="M168 143h12a1 1 0 0 1 1 1v8a1 1 0 0 1-1 1h-12a1 1 0 0 1-1-1v-8a1 1 0 0 1 1-1Z" fill="#F3AB47" />
    <Path d="M172.5 146h3v4h-3Z" fill="#FFFFFF" opacity={0.4} />
    <Path d="M202 138.5l5.5 2v4.5c0 3.5-2.5 6-5.5 7-3-1-5.5-3.5-5.5-7v-4.5Z" fill="#0A8930" />
    <Path d="M202 141l3 1v3c0 2-1.5 3.5-3 4Z" fill="#FFFFFF" opacity={0.4} />
  </>
)

/**
 * Shared look of the four cards in Messages and LowestCards. It is spread last, so it would
 * override a fill or stroke written before it.
 */
const messageCard = { fill: '#D6F2F5', stroke: '#9A9EAA', strokeWidth: 1.5 }

/**
 * The wide card ends at 166 + 90 = 256, 27 beyond the phone's right edge. Its text lines start at
 * y 98, 104 and 110, each 3 high with a gap of 3, which keeps them above the card's bottom at 120.
 */
const Messages = () => (
  <>
    <Rect x={166} y={82} width={90} height={38} rx={6} {...messageCard} />
    <Rect x={173} y={88} width={40} height={6} rx={3} fill="#2897A4" />
    {[70, 60, 66].map((width, line) => (
      <Rect key={line} x={173} y={98 + 6 * line} width={width} height={3} rx={1.5} fill="#5BCAD7" />
    ))}
    <Rect x={228} y={87} width={20} height={8} rx={4} fill="#32BDCD" />
    <Rect x={126} y={82} width={34} height={38} rx={6} {...messageCard} />
    <Path
      d="M135 92h16a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3h-8l-5 5v-5h-3a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3Z"
      fill="#A0CCF8"
      stroke="#0378D4"
      strokeWidth={1.5}
      strokeLinejoin="round"
    />
  </>
)

/**
 * The left card starts at 88, 30 outside the phone's left edge. Both cards end at 171 + 44 = 215,
 * so the picture's lower edge at 200 cuts them off.
 */
const LowestCards = () => (
  <>
    <Rect x={88} y={171} width={78} height={44} rx={6} {...messageCard} />
    <Rect x={96} y={178} width={36} height={6} rx={3} fill="#2897A4" />
    {[58, 48].map((width, line) => (
      <Rect key={line} x={96} y={188 + 6 * line} width={width} height={3} rx={1.5} fill="#5BCAD7" />
    ))}
    <Rect x={172} y={171} width={48} height={44} rx={6} {...messageCard} />
    <Rect x={182} y={179} width={28} height={28} rx={4} fill="#A0CCF8" stroke="#0378D4" strokeWidth={1.5} />
  </>
)
