/*
 * Icons for water supply, drains and fixtures. The drop helper marks running or leaking water and
 * flame marks heating; pipes and basins are raw paths, and three icons come ready from the
 * package.
 */
import { Bathroom1, BathTub, Plumbing } from '@habitra/icons'
import { box, dot, draw, drop, flame, ring } from './draw'

export const PlumbingIcon = draw(
  'M132 88l-85 85a20 20 0 0 0 28 28l85 -85a46 46 0 0 0 60 -59l-29 28 -28 -28 28 -29a46 46 0 0 0 -59 60z',
  drop(200, 164),
)
export const BackflowPreventerIcon = draw(
  'M24 56v144M232 56v144M24 80h208M24 176h208M56 128h72M108 108l20 20 -20 20M172 80v96',
)
export const FaucetIcon = draw(
  'M64 224v-120a60 60 0 0 1 120 0v32h-40v-32a20 20 0 0 0 -40 0v120zM40 224h88M64 152h-40',
  drop(164, 164),
)
export const LeakIcon = draw(
  box(24, 40, 208, 64),
  'M136 40l-16 24 24 16 -16 24',
  drop(80, 168),
  drop(132, 136),
  drop(184, 168),
)
/**
 * The water is four waves of 36, which span the tank from 24 to 168; each t flips the curve, so
 * crests and troughs alternate.
 */
export const LiftStationIcon = draw(
  'M24 96v128h144v-128M24 168q18 -16 36 0t36 0 36 0 36 0M96 136v-88h128M200 24l24 24 -24 24',
)
export const MeterIcon = draw(
  ring(128, 104, 76),
  'M128 104l28 -28M84 104v.1M128 60v.1M172 104v.1M24 216h208M88 180v36M168 180v36',
)
export const PipeIcon = Plumbing
export const ShowerEnclosureIcon = draw(
  box(40, 24, 176, 208),
  'M128 24v32M92 88a36 32 0 0 1 72 0zM96 124v28M128 124v28M160 124v28M40 192h176',
)
export const ShowerHeadIcon = draw(
  'M32 224v-132a52 52 0 0 1 104 0v12M80 152a56 48 0 0 1 112 0zM96 188l-8 32M136 188v32M176 188l8 32',
)
export const SinkIcon = draw(
  'M24 120h208v16a72 72 0 0 1 -72 72h-64a72 72 0 0 1 -72 -72zM112 120v-56a28 28 0 0 1 56 0v16M72 120v-24',
)
export const ToiletIcon = Bathroom1
export const TubIcon = BathTub
/**
 * The vertical line serves as both spoke and stem: it starts at the top of the wheel, 24, and ends
 * on the body at 152.
 */
export const ValveIcon = draw(
  ring(128, 72, 48),
  'M128 24v128M80 72h96',
  box(48, 152, 160, 56),
  'M24 136v88M232 136v88M24 180h24M208 180h24',
)
export const WaterHeaterIcon = draw(box(56, 48, 144, 184, 32), flame(128, 196), 'M96 48v-24M160 48v-24', dot(128, 84))
