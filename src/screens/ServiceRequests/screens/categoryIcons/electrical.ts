/*
 * Icons for power, lighting and wiring, where helper shapes give the housings and raw paths the
 * details, beside a few ready icons under local names.
 */
import { Bolt, BulbOn, Light1, Outlet } from '@habitra/icons'
import { box, dot, draw, ring } from './draw'

export const ElectricalIcon = Bolt
export const CableDataOutletIcon = draw(
  box(56, 24, 144, 208, 16),
  ring(128, 84, 28),
  dot(128, 84),
  'M96 196v-36h16v-16h32v16h16v36z',
)
export const CircuitBreakerIcon = draw(box(32, 32, 192, 192), 'M80 68v40M128 68v40M176 68v40M136 136l-24 28h32l-24 28')
export const ControlledAccessIcon = draw(
  box(32, 48, 96, 160, 16),
  dot(80, 84),
  'M64 168h32M160 96q24 32 0 64M192 72q40 56 0 112',
)
export const GFCIIcon = draw(
  box(24, 40, 208, 176, 16),
  'M68 80v32M116 80v32M80 172v-4a12 12 0 0 1 24 0v4z',
  box(160, 80, 32, 32),
  box(160, 144, 32, 32),
)
export const LightBulbIcon = BulbOn
export const LightFixtureIcon = Light1
export const LightSwitchIcon = draw(box(56, 24, 144, 208, 16), box(96, 80, 64, 96), 'M96 128h64')
export const ElectricalOutletIcon = Outlet
export const PhoneJackIcon = draw(
  box(32, 32, 192, 192, 16),
  'M72 128v-16a56 36 0 0 1 112 0v16h-32v-18q-24 -8 -48 0v18z',
  'M112 184v-24h32v24z',
)
/**
 * Strokes a tenth of a unit long stand for rays and need round caps to show as dots. The moon is
 * two arcs between the same two points, one bulging far out and one cutting back in.
 */
export const PhotocellIcon = draw(
  ring(80, 80, 28),
  'M80 20v.1M20 80h.1M38 38l.1 .1M38 122l.1 -.1M122 38l.1 .1M48 208l160 -160M168 128a48 48 0 1 0 60 60a48 48 0 0 1 -60 -60',
)
/**
 * The wires leave the box's top at 152 and end at 64, the foot of each ring (44 + 20).
 */
export const WiringIcon = draw(
  box(96, 152, 64, 80),
  'M112 152c0 -40 -64 -40 -64 -88M128 152v-88M144 152c0 -40 64 -40 64 -88',
  ring(48, 44, 20),
  ring(128, 44, 20),
  ring(208, 44, 20),
)
