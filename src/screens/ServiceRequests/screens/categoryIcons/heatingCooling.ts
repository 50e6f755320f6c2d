/*
 * Icons for heating and cooling equipment, drawn from boxes, rings and raw paths, with the
 * snowflake helper marking two of the cold parts. Vents, coils and pipes are open lines laid over
 * or beside the housings.
 */
import { box, dot, draw, drop, ring, snowflake } from './draw'

export const HeatingCoolingIcon = draw(
  'M72 216a48 56 0 0 1 -48 -56q0 -28 18 -52 10 16 20 12 -6 -40 16 -72q42 56 42 112a48 56 0 0 1 -48 56zM192 56v144M152 96l80 64M152 160l80 -64',
)
export const AirFilterIcon = draw(
  box(88, 24, 80, 208),
  'M112 56l32 24 -32 24 32 24 -32 24 32 24 -32 24M192 128h40M212 104l24 24 -24 24',
  dot(32, 88),
  dot(56, 128),
  dot(32, 168),
)
/**
 * The housing is three quarters of a circle around 120 128, the same centre as the ring and the
 * dot, running out into the outlet; move the three together.
 */
export const BlowerIcon = draw(
  'M224 40h-104a88 88 0 1 0 88 88v-32h16a8 8 0 0 0 8 -8v-40a8 8 0 0 0 -8 -8z',
  ring(120, 128, 36),
  dot(120, 128),
)
export const CompressorIcon = draw(
  box(72, 56, 112, 144, 40),
  'M48 224h160M96 200v24M160 200v24M72 120h112M104 56v-32h-64M152 56v-32h64',
)
export const CondenserIcon = draw(
  box(24, 48, 208, 152),
  ring(104, 124, 48),
  'M104 76v96M56 124h96M184 92h16M184 124h16M184 156h16M56 200v24M200 200v24',
)
export const DrainLineIcon = draw(box(24, 32, 208, 80), 'M64 76h88M64 112v64a24 24 0 0 0 24 24h40', drop(168, 168))
export const EvaporatorIcon = draw(
  'M24 24h192a16 16 0 0 1 0 32h-176a16 16 0 0 0 0 32h176a16 16 0 0 1 0 32h-192',
  snowflake(128, 196),
)
export const RefrigerantLineIcon = draw(
  'M40 216v-88a88 88 0 0 1 88 -88h88M96 216v-80a40 40 0 0 1 40 -40h80M24 216h88M216 24v88',
  snowflake(184, 184),
)
export const ReturnVentIcon = draw(
  box(32, 32, 192, 112),
  'M64 70h128M64 106h128M88 232v-56M64 200l24 -24 24 24M168 232v-56M144 200l24 -24 24 24',
)
/**
 * The grille is the same as in ReturnVentIcon, and only the arrows tell the two apart: here they
 * point down, to 232, and there up, to 176. Keep the grilles alike.
 */
export const SupplyVentIcon = draw(
  box(32, 32, 192, 112),
  'M64 70h128M64 106h128M88 176v56M64 208l24 24 24 -24M168 176v56M144 208l24 24 24 -24',
)
export const ThermostatIcon = draw(ring(128, 128, 96), 'M80 96h36l-24 64M140 108a18 18 0 0 1 36 0q0 12 -36 52h36')
