/*
 * Draws the small pictures on the overview's cards as vector shapes. Each sits on the same 64 by
 * 64 tile and differs in colour and content. Shapes are painted in the order they are written, so
 * a later one covers an earlier one. The colours are fixed and don't follow the theme.
 */
import type { PropsWithChildren } from 'react'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

/** A small picture on a coloured tile; the card says in words what it stands for. */
const Tile = ({ color, children }: PropsWithChildren<{ color: string }>) => (
  <Svg aria-hidden width={64} height={64} viewBox="0 0 64 64" fill="none">
    <Rect width={64} height={64} rx={14} fill={color} />
    {children}
  </Svg>
)

/**
 * Two columns of 18 with a gap of 4, and a margin of 12 all round: 12 + 18 + 4 + 18 = 52 = 64 -
 * 12. The columns mirror each other in height, 24 above 12 and 12 above 24.
 */
export const DashboardThumbnailIllustration = () => (
  <Tile color="#E6D0EC">
    <Rect x={12} y={12} width={18} height={24} rx={5} fill="#A85FBD" />
    <Rect x={34} y={12} width={18} height={12} rx={5} fill="#FFFFFF" />
    <Rect x={34} y={28} width={18} height={24} rx={5} fill="#8C42A1" />
    <Rect x={12} y={40} width={18} height={12} rx={5} fill="#FFC978" />
  </Tile>
)

export const SmartHomeThumbnailIllustration = () => (
  <Tile color="#F9D9D2">
    <Path
      d="M29.5 12.9a4 4 0 0 1 5 0L51 26a4 4 0 0 1 1 3v20a3 3 0 0 1-3 3H15a3 3 0 0 1-3-3V29a4 4 0 0 1 1-3z"
      fill="#E96549"
    />
    <Path d="M26 52V41a6 6 0 0 1 12 0v11z" fill="#FFFFFF" />
    <Circle cx={32} cy={26} r={4} fill="#FFC978" />
  </Tile>
)

/**
 * The bar at the foot comes last because it has to cover the lower edge of the door, which reaches
 * down to 54.
 */
export const AccessThumbnailIllustration = () => (
  <Tile color="#D9EBFC">
    <Path d="M18 54V27a14 14 0 0 1 28 0v27z" fill="#1D8BE2" />
    <Path d="M23 29v-2a9 9 0 0 1 18 0v2z" fill="#FFE3B8" />
    <Rect x={37} y={34} width={4} height={9} rx={2} fill="#FFFFFF" />
    <Rect x={13} y={52} width={38} height={4} rx={2} fill="#034F8C" />
  </Tile>
)

/**
 * The white bubble overlaps the blue one and must follow it. Its dots take the blue of the first
 * and lie at half its height, y = 40 between 30 and 50.
 */
export const CommunityThumbnailIllustration = () => (
  <Tile color="#CCD0E9">
    <Path d="M16 12h24a6 6 0 0 1 6 6v11a6 6 0 0 1-6 6H26l-8 7v-7h-2a6 6 0 0 1-6-6V18a6 6 0 0 1 6-6z" fill="#5C68B9" />
    <Path d="M32 30h17a6 6 0 0 1 6 6v8a6 6 0 0 1-6 6h-1v6l-7-6h-9a6 6 0 0 1-6-6v-8a6 6 0 0 1 6-6z" fill="#FFFFFF" />
    {[34, 41, 48].map((x) => (
      <Circle key={x} cx={x} cy={40} r={2} fill="#5C68B9" />
    ))}
  </Tile>
)

export const PrivacyThumbnailIllustration = () => (
  <Tile color="#D6F2F5">
    <Path d="M32 10l18 6v15c0 11-7 19-18 23-11-4-18-12-18-23V16z" fill="#2897A4" />
    <Path d="M24 32l6 6 11-12" stroke="#FFFFFF" strokeWidth={4.5} strokeLinecap="round" strokeLinejoin="round" />
  </Tile>
)

/**
 * A ring of eight equal parts in two colours: a full white circle with four dark arcs on top, each
 * an eighth of a turn. The first runs from the top, (32, 17), by 10.6 and 4.4 to the point at 45
 * degrees, as 15 × sin 45° is about 10.6 and 15 - 10.6 = 4.4. Radius and stroke width must be the
 * same in both shapes, or the arcs would leave the ring.
 */
export const HelpThumbnailIllustration = () => (
  <Tile color="#ADE5EB">
    <Circle cx={32} cy={32} r={15} stroke="#FFFFFF" strokeWidth={11} />
    <Path
      d="M32 17a15 15 0 0 1 10.6 4.4M47 32a15 15 0 0 1-4.4 10.6M32 47a15 15 0 0 1-10.6-4.4M17 32a15 15 0 0 1 4.4-10.6"
      stroke="#1E717B"
      strokeWidth={11}
    />
  </Tile>
)
