/*
 * Draws one picture out of small components that share a single coordinate system, 348 by 201, and
 * so make sense only inside that Svg. It is painted from back to front: ground colours, a faded
 * building, the rings, then thermostat, calendar and badges, and the community last. Moving a
 * component in that order changes what covers what. The picture scales with its panel, as the Svg
 * takes the full width and height.
 */
import Svg, { Circle, Ellipse, G, Line, Path, Rect } from 'react-native-svg'
import { Panel } from './Panel'

/** The community's schedule for thermostats, above the community itself. */
export const CommunityPresets = () => (
  <Panel>
    <Svg width="100%" height="100%" viewBox="0 0 348 201" fill="none">
      <Rect width={347} height={200} rx={12} fill="#F7C9BF" />
      <Ellipse cx={174} cy={104} rx={118} ry={78} fill="#F9D9D2" />
      <G opacity={0.5}>
        <Building x={146} y={124} frontOpacity={0.75} />
      </G>
      <Ellipse cx={174} cy={104} rx={128} ry={86} stroke="#F9D9D2" strokeWidth={2} />
      <Ellipse
        cx={174}
        cy={104}
        rx={186}
        ry={94}
        stroke="#F9D9D2"
        strokeWidth={2}
        strokeDasharray={[4, 10]}
        strokeLinecap="round"
      />
      <Thermostat />
      <Calendar />
      <Badges />
      <Community />
    </Svg>
  </Panel>
)

/**
 * `as const` keeps the literals that the svg props ask for. It has to stand above `wood`, which
 * spreads it as soon as the module loads.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/**
 * Three nested squares around the same centre, (232, 60). Each is set in by 7, so its side shrinks
 * by 14: 76, 62, 48. Moving the thermostat means moving the path and the three dashes too, since
 * their coordinates are absolute.
 */
const Thermostat = () => (
  <>
    <Rect x={194} y={22} width={76} height={76} rx={18} fill="#F9D9D2" stroke="#EF8D76" strokeWidth={2} />
    <Rect x={201} y={29} width={62} height={62} rx={13} fill="#FDEFEC" stroke="#E96549" strokeWidth={2} />
    <Rect x={208} y={36} width={48} height={48} rx={8} fill="#F9D9D2" stroke="#E96549" strokeWidth={2} />
    <Path
      d="M212.5 58h4M221 52h7.5l-4.5 12.5M232 55a3.5 3.5 0 0 1 7 0c0 3-7 6-7 9.5h7M244.5 58h7M248 54.5v7"
      stroke="#A23110"
      strokeWidth={2}
      {...round}
    />
    {[220, 229, 238].map((x) => (
      <Line key={x} x1={x} y1={75} x2={x + 5} y2={75} stroke="#E96549" strokeWidth={2} {...round} />
    ))}
  </>
)

/**
 * Two sheets of the same size, the front one shifted by 6 to the right and 4 up. Grid lines lie 14
 * apart across and 13 down. The leaf is stroked twice: first 7 wide in the colour of the sheet,
 * which wipes out the grid around it, then filled with an outline of 2. Outside that outline a
 * pale rim of 3.5 - 1 = 2.5 remains.
 */
const Calendar = () => (
  <>
    <Path d="m96 98 76 5 2 6-76-4Z" fill="#F4B2A4" />
    <Rect x={96} y={32} width={74} height={70} rx={7} fill="#EF8D76" stroke="#E96549" strokeWidth={2} />
    <Rect x={102} y={28} width={74} height={70} rx={7} fill="#FDEFEC" stroke="#E96549" strokeWidth={2} />
    <Path d="M103 44v-9a6 6 0 0 1 6-6h60a6 6 0 0 1 6 6v9Z" fill="#F4B2A4" />
    {[57, 70, 83].map((y) => (
      <Line key={y} x1={104} y1={y} x2={174} y2={y} stroke="#F4B2A4" strokeWidth={1.5} />
    ))}
    {[117, 131, 145, 159].map((x) => (
      <Line key={x} x1={x} y1={45} x2={x} y2={96} stroke="#F4B2A4" strokeWidth={1.5} />
    ))}
    <Line x1={103} y1={44} x2={175} y2={44} stroke="#E96549" strokeWidth={2} />
    {[119, 139, 159].map((x) => (
      <G key={x}>
        <Circle cx={x} cy={36} r={3} fill="#E96549" />
        <Path d={`M${x} 36v-9`} stroke="#FDEFEC" strokeWidth={3} {...round} />
      </G>
    ))}
    <Path d={leaf} stroke="#FDEFEC" strokeWidth={7} {...round} />
    <Path d={leaf} fill="#C3DBA0" stroke="#759C3B" strokeWidth={2} {...round} />
    <Path d="M138 93c5-8 11-14 19-19M146 84v-7M151 79h7" stroke="#759C3B" strokeWidth={1.5} {...round} />
    {checks.map(([x, y]) => (
      <Path key={`${x} ${y}`} d={`M${x} ${y}l2.5 2.5 4.5-5`} stroke="#6DB263" strokeWidth={2} {...round} />
    ))}
    {[98, 101].map((x) => (
      <Line key={x} x1={x} y1={42} x2={x} y2={92} stroke="#E96549" />
    ))}
  </>
)

/**
 * Like `checks`, it is read only when the calendar renders, so it may be declared below it.
 */
const leaf = 'M140 90c-3-13 6-21 25-21 1 17-9 26-25 21Z'
/**
 * Where each tick starts. The steps are those of the grid: 107 + 14 = 121 is the next column, 52 +
 * 13 = 65 the next row. Both numbers repeat, so the key needs the pair.
 */
const checks = [
  [107, 52],
  [121, 52],
  [135, 52],
  [107, 65],
] as const

/**
 * Centres of the discs. The signs on them have coordinates of their own, so a disc that is moved
 * here leaves its sign behind. The x values must differ, as they serve as keys.
 */
const badges = [
  [270, 24],
  [304, 72],
  [62, 42],
  [46, 88],
] as const

/**
 * The discs come first and the signs on top. The blue sign is one upright stroke through the
 * centre of its disc, (62, 42), with tips at both ends; drawn at 0, 60 and 120 degrees it gives
 * six arms. The centre is repeated in the `rotate` and must match the disc.
 */
const Badges = () => (
  <>
    {badges.map(([x, y]) => (
      <Circle key={x} cx={x} cy={y} r={13} fill="#FDEFEC" stroke="#F4B2A4" strokeWidth={2} />
    ))}
    <Path d="m265 30 5-12 5 12M267 26h6" stroke="#A85FBD" strokeWidth={2} {...round} />
    <Path d="M305 63c1 4 6 6 6 11a7 7 0 0 1-14 0c0-4 2-5 4-7 1 1 2 2 2 2 0-2 1-4 2-6Z" fill="#E96549" />
    <Path d="M304 72c1 2 3 3 3 5a3 3 0 0 1-6 0c0-2 2-3 3-5Z" fill="#F9D9D2" />
    {[0, 60, 120].map((angle) => (
      <G key={angle} transform={`rotate(${angle} 62 42)`}>
        <Path d="M62 34v16M59 36l3 3 3-3M59 48l3-3 3 3" stroke="#1479BC" strokeWidth={1.5} {...round} />
        <Path d="m62 37 2 3-2 2-2-2ZM62 47l2-3-2-2-2 2Z" fill="#1D8BE2" opacity={0.35} />
      </G>
    ))}
    <Path d="m48 79-8 11h5l-1 8 8-11h-5Z" fill="#CCD1D8" stroke="#717D91" strokeWidth={1.5} {...round} />
    <Path d="m38 80 16 16" stroke="#717D91" strokeWidth={2} {...round} />
  </>
)

const ground = { stroke: '#6AAA72', strokeWidth: 2, strokeLinecap: 'round' } as const

/**
 * Things further back come first: trees behind buildings, bushes in front of the one they touch.
 * The ground is drawn at y = 190, where the walls end, and is left open between 132 and 270. The
 * curved path begins at y = 174, at the door of the faded building in the background, whose walls
 * end at 124 + 50 = 174; the two have to move together.
 */
const Community = () => (
  <>
    <Tree x={332} />
    <Tree x={216} />
    <Line x1={270} y1={190} x2={342} y2={190} {...ground} />
    <Building x={288} narrow />
    <Building x={230} />
    <Bush x={226} />
    <Building x={174} />
    <Path
      d="M154 174c-5 7 7 8 2 15-3 4-10 6-13 13h29c1-6 4-9 2-14-2-6-9-7-9-14Z"
      fill="#F4B2A4"
      stroke="#EF8D76"
      strokeWidth={2}
    />
    <Building x={88} />
    <Building x={34} />
    <Tree x={18} />
    <Line x1={6} y1={190} x2={132} y2={190} {...ground} />
    <Bush x={82} />
  </>
)

interface BuildingProps {
  /** Of its left corner. */
  x: number
  /** Of its eaves. */
  y?: number
  /** Only the gable's side. */
  narrow?: boolean
  /**
   * Affects the fill of the front wall only, not its outline, the side or the roof. Left out, the
   * wall is opaque.
   */
  frontOpacity?: number
}

/**
 * Width of the front, width of the side and height of the walls, in units of the picture. A full
 * building is thus 26 + 24 = 50 wide, a narrow one 26 + 6 = 32.
 */
const [FRONT, SIDE, WALL] = [26, 24, 50]

function Building({ x, y = 140, narrow = false, frontOpacity }: BuildingProps) {
  const outline = { stroke: '#ED7E66', strokeWidth: 2, ...round }
  const corner = x + FRONT
  const side = narrow ? 6 : SIDE
  // Side, roof, then front, so that the front's outline lies over the edges they share. For x =
  // 230 and y = 140 the front runs from 230 to 256 with its ridge at (243, 125), and the side ends
  // at 280. Windows are 6 wide and spaced evenly: 5 + 6 + 4 + 6 + 5 = 26 on the front, 4 + 6 + 4 +
  // 6 + 4 = 24 on the side. The door reaches the ground, 37 + 13 = 50. A side of 6 has no room for
  // windows, and a narrow building has no door either.
  return (
    <>
      <Path d={`M${corner} ${y}h${side}v${WALL}h${-side}Z`} fill="#F4B2A4" {...outline} />
      <Path d={`M${x + FRONT / 2} ${y - 15}h${side}l${FRONT / 2} 15h${-side}Z`} fill="#EF8F7B" {...outline} />
      <Path
        d={`M${x} ${y + WALL}v${-WALL}l${FRONT / 2} -15 ${FRONT / 2} 15v${WALL}Z`}
        fill="#F9D9D2"
        fillOpacity={frontOpacity}
        {...outline}
      />
      {[5, 15].flatMap((left) => [2, 13, 24].map((top) => <Window key={`${left} ${top}`} x={x + left} y={y + top} />))}
      {!narrow && (
        <>
          {[4, 14].flatMap((left) =>
            [8, 24].map((top) => <Window key={`${left} ${top}`} x={corner + left} y={y + top} />),
          )}
          <Rect x={x + 9} y={y + 37} width={8} height={13} rx={1.5} fill="#EF8D76" />
        </>
      )}
    </>
  )
}

const Window = ({ x, y }: { x: number; y: number }) => (
  <Rect x={x} y={y} width={6} height={8} rx={1.5} fill="#FCECBF" stroke="#E96549" />
)

const wood = { stroke: '#6AAA72', strokeWidth: 1.7, ...round }

/**
 * Only x varies: the trunk stands at y = 190, level with the ground and the default buildings, and
 * its two branches leave to either side within the crown.
 */
const Tree = ({ x }: { x: number }) => (
  <>
    <Ellipse cx={x} cy={158} rx={11} ry={18} fill="#9BCEAB" stroke="#6AAA72" strokeWidth={1.5} />
    <Path d={`M${x} 190v-36M${x} 168l5-5M${x} 174l-5-5`} {...wood} />
  </>
)

/**
 * The bush reaches from 177 to 191, just over the ground line, so it covers the foot of a building
 * drawn before it.
 */
const Bush = ({ x }: { x: number }) => (
  <>
    <Ellipse cx={x} cy={184} rx={8} ry={7} fill="#9BCEAB" stroke="#6AAA72" strokeWidth={1.5} />
    <Path d={`M${x} 191v-9`} {...wood} />
  </>
)
