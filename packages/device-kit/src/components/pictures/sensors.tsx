import { Circle, G, Path, Rect } from 'react-native-svg'
import { alert, createPicture, plain } from './createPicture'

export const DeviceBadgeContactSensorContact = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ deviceBadgeVectorStroke }) => (
    <G stroke={deviceBadgeVectorStroke} strokeWidth={8}>
      <Path d="M70 70h34v116H70ZM104 70h82v116h-82Z" fill={deviceBadgeVectorStroke} fillOpacity={0.4} />
      <Circle cx={168} cy={168} r={5} fill={deviceBadgeVectorStroke} strokeWidth={0} />
    </G>
  ),
)

export const DeviceBadgeContactSensorNoContact = createPicture(alert, 'bluePrimary', ({ primaryInverse }) => (
  <G stroke={primaryInverse} strokeWidth={8}>
    <Path d="M54 64h32v108H54ZM112 64h76v108h-76Z" />
    <Circle cx={172} cy={156} r={5} fill={primaryInverse} strokeWidth={0} />
    <Path d="M202 156h12M200 176l10 6M188 186l6 12M168 186v12" strokeWidth={6} />
  </G>
))

const drop = 'M128 56c-30 36-48 62-48 88a48 48 0 0 0 96 0c0-26-18-52-48-88Z'
const highlight = 'M102 148a26 26 0 0 0 20 24'

export const DeviceBadgeLeakSensorLeak = createPicture(
  { ...alert, radius: 112 },
  'errorPrimary',
  ({ primaryInverse }) => <Path d={drop + highlight} stroke={primaryInverse} />,
)

export const DeviceBadgeLeakSensorNoLeak = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ bluePrimary, blueMutedBackground }) => (
    <>
      <Path d={drop} fill={blueMutedBackground} stroke={bluePrimary} />
      <Path d={highlight} stroke={bluePrimary} />
    </>
  ),
)

export const DeviceBadgeMotionSensorMotion = createPicture(alert, 'bluePrimary', ({ primaryInverse }) => (
  <G stroke={primaryInverse}>
    <Rect
      x={50}
      y={58}
      width={26}
      height={18}
      rx={5}
      fill={primaryInverse}
      strokeWidth={0}
      transform="rotate(-45 63 67)"
    />
    <Path d="M98 66a34 34 0 0 1-30 36M118 70a54 54 0 0 1-46 52M138 74a74 74 0 0 1-62 68" strokeWidth={7} />
    <Circle cx={166} cy={112} r={12} fill={primaryInverse} strokeWidth={0} />
    <Path d="M160 136l-6 32 18 16 4 24M154 168l-10 20-16 14M160 136l-18 12-4 16M162 138l10 16 16 4" strokeWidth={9} />
  </G>
))

/** Cameras report movement with the same picture. */
export {
  DeviceBadgeMotionSensorMotion as DeviceBadgeRingDoorbellMotion,
  DeviceBadgeMotionSensorMotion as DeviceBadgeRingFloodlightMotion,
  DeviceBadgeMotionSensorMotion as DeviceBadgeRingSpotlightMotion,
  DeviceBadgeMotionSensorMotion as DeviceBadgeRingStickUpMotion,
}

export const DeviceBadgeMotionSensorNoMotion = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ deviceBadgeVectorFill, deviceBadgeVectorStroke }) => (
    <>
      <Path
        d="M72 78h112v18H72ZM100 96h56v10a14 14 0 0 1-14 14h-28a14 14 0 0 1-14-14Z"
        fill={deviceBadgeVectorFill}
        stroke={deviceBadgeVectorStroke}
        strokeWidth={8}
      />
      <Path d="M94 140a48 48 0 0 0 68 0M78 162a74 74 0 0 0 100 0" stroke={deviceBadgeVectorFill} />
    </>
  ),
)

const climate = {
  drop: 'M104 68c-24 30-38 50-38 72a38 38 0 0 0 76 0c0-22-14-42-38-72Z',
  thermometer: 'M160 112a12 12 0 0 1 24 0v50a20 20 0 1 1-24 0Z',
  waves: 'M52 76q9-9 18 0t18 0M46 96q9-9 18 0t18 0M44 116q9-9 18 0t18 0',
}

export const DeviceBadgeRepeaterAlert = createPicture(alert, 'errorPrimary', ({ primaryInverse }) => (
  <G stroke={primaryInverse} strokeWidth={8}>
    <Path d={climate.drop + climate.thermometer} />
    <Path d={climate.waves} strokeWidth={6} />
  </G>
))

export const DeviceBadgeRepeaterNoAlert = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ deviceBadgeVectorFill, deviceBadgeVectorStroke }) => (
    <G stroke={deviceBadgeVectorStroke} strokeWidth={8}>
      <Path d={climate.drop + climate.thermometer} fill={deviceBadgeVectorFill} />
      <Path d={climate.waves} strokeWidth={6} />
    </G>
  ),
)

const sirenFront = (color: string) => (
  <>
    <G stroke={color} strokeWidth={8}>
      <Circle cx={128} cy={128} r={50} />
      <Circle cx={128} cy={128} r={32} />
    </G>
    {[0, 60, 120, 180, 240, 300].map((turn) => (
      <Circle key={turn} cx={128} cy={113} r={4} fill={color} transform={`rotate(${turn} 128 128)`} />
    ))}
    <Circle cx={128} cy={128} r={4} fill={color} />
  </>
)

export const DeviceBadgeSirenOn = createPicture(alert, 'errorPrimary', ({ primaryInverse }) => (
  <>
    {sirenFront(primaryInverse)}
    <Path
      d="M58 96l-14-8M52 128H36M58 160l-14 8M198 96l14-8M204 128h16M198 160l14 8"
      stroke={primaryInverse}
      strokeWidth={8}
    />
  </>
))

export const DeviceBadgeSirenOff = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ deviceBadgeVectorFill, deviceBadgeVectorStroke }) => (
    <>
      <Circle cx={127.44} cy={127.44} r={50.107} fill={deviceBadgeVectorFill} />
      {sirenFront(deviceBadgeVectorStroke)}
    </>
  ),
)
