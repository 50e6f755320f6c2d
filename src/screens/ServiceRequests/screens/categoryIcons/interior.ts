/*
 * Icons for fittings and surfaces inside a home. Fixed parts are boxes or closed paths, and rails,
 * seams and textures are open lines whose ends are worked out to meet them.
 */
import { Couch, PaintRoller } from '@habitra/icons'
import { box, dot, draw, ring } from './draw'

export const InteriorIcon = Couch
export const BaseboardIcon = draw(
  box(24, 32, 208, 192),
  dot(140, 152),
  'M24 176h64M168 176h64M88 224v-128a8 8 0 0 1 8 -8h64a8 8 0 0 1 8 8v128',
)
export const CabinetIcon = draw(box(32, 32, 192, 168), 'M128 32v168M100 100v24M156 100v24M56 200v24M200 200v24')
export const CountertopIcon = draw(
  box(24, 104, 208, 32),
  'M48 136v88h160v-88M128 136v88M128 104v-48a28 28 0 0 1 56 0v16',
)
export const DrawerIcon = draw(box(40, 32, 176, 192), 'M40 96h176M40 160h176M112 64h32M112 128h32M112 192h32')
/**
 * The bar runs from 75 89 to 181 51, each about 20 from the nearer ring's centre, so it touches
 * both rings without entering them.
 */
export const GrabBarIcon = draw(
  'M24 144h208v16a48 48 0 0 1 -48 48h-112a48 48 0 0 1 -48 -48zM72 208v16M184 208v16M75 89l106 -38',
  ring(56, 96, 20),
  ring(200, 44, 20),
)
export const InsulationIcon = draw(
  'M32 24v208M224 24v208M72 48h100a20 20 0 0 1 0 40h-88a20 20 0 0 0 0 40h88a20 20 0 0 1 0 40h-88a20 20 0 0 0 0 40h100',
)
/**
 * The slanting spokes start at 91 and 165 because a radius of 52 reaches 52 / √2 ≈ 37 from the
 * centre along each axis.
 */
export const MicrobialGrowthIcon = draw(
  ring(128, 128, 52),
  'M128 76v-36M128 180v36M76 128h-36M180 128h36M91 91l-25 -25M165 91l25 -25M91 165l-25 25M165 165l25 25',
  dot(112, 116),
  dot(144, 124),
  dot(120, 148),
)
export const MouldingIcon = draw(
  'M32 232v-200h200M200 32v24a16 16 0 0 1 -16 16h-16a72 72 0 0 1 -72 72v16a16 16 0 0 1 -16 16h-48',
)
export const PaintIcon = PaintRoller
/**
 * Whatever stands on a shelf ends on its line: 40 + 72 and 56 + 56 give 112, 152 + 64 and 192 + 24
 * give 216.
 */
export const ShelvingIcon = draw(
  box(48, 40, 32, 72),
  box(80, 56, 32, 56),
  box(152, 152, 48, 64),
  ring(88, 192, 24),
  'M24 112h208M24 216h208M144 112l20 -64 28 8 -18 56',
)
export const ShowerRodIcon = draw(
  'M24 48h208M24 32v32M232 32v32M56 48v168M92 48v168M128 48v168M164 48v168M56 216q18 16 36 0t36 0 36 0',
)
export const TextureDrywallIcon = draw(
  box(48, 40, 160, 40, 20),
  'M84 80v64M172 80v64M24 144h208M40 184h.1M84 184h.1M128 184h.1M172 184h.1M216 184h.1M62 216h.1M106 216h.1M150 216h.1M194 216h.1',
)
export const TowelBarIcon = draw('M24 56h208M24 40v32M232 40v32M72 56v144h112v-144M72 168h112')
