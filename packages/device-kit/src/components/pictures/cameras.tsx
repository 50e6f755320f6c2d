import type { ThemeColors } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { Circle, G, Path, Rect } from 'react-native-svg'
import { createPicture, plain188 } from './createPicture'

/** A camera at rest, drawn in lines of the badges' neutral colours. */
const idle = (draw: (colors: ThemeColors) => ReactNode) =>
  createPicture(plain188, 'deviceBadgeBackground', (colors) => (
    <G stroke={colors.deviceBadgeVectorStroke} strokeWidth={8}>
      {draw(colors)}
    </G>
  ))

type LensProps = { colors: ThemeColors; y: number; radius: number }

const Lens = ({ colors, y, radius }: LensProps) => (
  <G strokeWidth={0}>
    <Circle cx={128} cy={y} r={radius} fill={colors.deviceBadgeVectorFillSecondary} />
    <Circle cx={128} cy={y} r={radius / 2} fill={colors.deviceBadgeVectorStroke} />
  </G>
)

export const DeviceBadgeRingDoorbellIdle = idle((colors) => (
  <>
    <Path
      d="M88 128h80v62a18 18 0 0 1-18 18h-44a18 18 0 0 1-18-18Z"
      fill={colors.deviceBadgeVectorFillSecondary}
      fillOpacity={0.4}
    />
    <Rect x={88} y={48} width={80} height={160} rx={18} />
    <Circle cx={128} cy={88} r={20} />
    <Circle cx={128} cy={88} r={8} fill={colors.deviceBadgeVectorStroke} strokeWidth={0} />
    <Circle cx={128} cy={168} r={18} />
  </>
))

export const DeviceBadgeRingDoorbellRinging = createPicture(
  { box: 174, center: 87, radius: 78.333 },
  'bluePrimary',
  ({ primaryInverse }) => (
    <G stroke={primaryInverse}>
      <Circle cx={120} cy={66} r={24} />
      <Path d="M108 154v-56a12 12 0 0 1 24 0v36a12 12 0 0 1 24 2 12 12 0 0 1 24 6v24a44 44 0 0 1-44 44h-4a44 44 0 0 1-36-18l-22-30a12 12 0 0 1 18-16Z" />
    </G>
  ),
)

export const DeviceBadgeRingStickUpIdle = idle((colors) => (
  <>
    <Rect x={86} y={40} width={84} height={128} rx={16} fill={colors.deviceBadgeVectorFillSecondary} />
    <Rect x={102} y={56} width={52} height={66} rx={8} fill={colors.deviceBadgeVectorStroke} strokeWidth={0} />
    <Lens colors={colors} y={80} radius={15} />
    {[138, 150].flatMap((y) =>
      [110, 122, 134, 146].map((x) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={3.5} fill={colors.deviceBadgeVectorStroke} strokeWidth={0} />
      )),
    )}
    <Path d="M128 172v28M96 204h64" strokeWidth={14} />
  </>
))

export const DeviceBadgeRingFloodlightIdle = idle((colors) => (
  <>
    {[-48, 48].map((turn) => (
      <G key={turn} transform={`rotate(${turn} 128 128)`}>
        <Path d="M128 128V92" strokeWidth={12} />
        <Path d="M112 92h32l10-30h-52Z" fill={colors.deviceBadgeVectorStroke} />
        <Rect x={94} y={44} width={68} height={18} rx={9} fill={colors.deviceBadgeVectorFillSecondary} />
      </G>
    ))}
    <Rect x={98} y={116} width={60} height={92} rx={18} fill={colors.deviceBadgeVectorFillSecondary} />
    <Rect x={110} y={128} width={36} height={52} rx={12} fill={colors.deviceBadgeVectorStroke} strokeWidth={0} />
    <Lens colors={colors} y={148} radius={12} />
  </>
))

export const DeviceBadgeRingSpotlightIdle = idle((colors) => (
  <>
    {[66, 170].map((x) => (
      <Rect key={x} x={x} y={76} width={20} height={104} rx={10} fill={colors.deviceBadgeVectorFillSecondary} />
    ))}
    <Rect x={94} y={46} width={68} height={164} rx={22} fill={colors.deviceBadgeVectorFill} />
    <Rect x={108} y={60} width={40} height={108} rx={14} fill={colors.deviceBadgeVectorStroke} strokeWidth={0} />
    <Lens colors={colors} y={84} radius={14} />
  </>
))
