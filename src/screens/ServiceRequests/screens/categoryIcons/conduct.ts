/*
 * Icons for complaints about people's behaviour, either built from path pieces with draw or passed
 * on from the icon package under a local name. draw joins its pieces with nothing between them, so
 * each piece opens with an absolute M and its place does not depend on the piece before it.
 */
import { PolicyViolation, VolumeHigh } from '@habitra/icons'
import { box, dot, draw, person, ring } from './draw'

/**
 * The second person is only two open arcs, on the same levels as the first: the head runs from 64
 * to 120 and the shoulders end at 192, which is 92 + 100.
 */
export const GuestOccupantsIcon = draw(person(92, 92), 'M156 64a28 28 0 0 1 0 56M176 148a48 48 0 0 1 40 44')
export const SuspectedOccupancyIcon = draw(person(84, 92), 'M160 72a28 28 0 1 1 36 27q-8 3 -8 17v8M188 160v.1')
/**
 * Three arcs of 72 run from 20 to 236, so their middles fall at 56, 128 and 200, right under the
 * front heads.
 */
export const TooManyGuestsIcon = draw(
  ring(92, 56, 20),
  ring(164, 56, 20),
  ring(56, 124, 20),
  ring(128, 124, 20),
  ring(200, 124, 20),
  'M20 204a36 36 0 0 1 72 0a36 36 0 0 1 72 0a36 36 0 0 1 72 0',
)
export const UnsupervisedMinorIcon = draw(
  ring(92, 112, 32),
  'M52 224v-16a40 40 0 0 1 80 0v16M192 100q-8 48 -48 84',
  ring(192, 64, 36),
)

export const NoiseIcon = VolumeHigh
export const DomesticDisputeIcon = draw(person(60, 116), person(196, 116), 'M136 24l-24 40h32l-24 40')
export const MusicIcon = draw(ring(64, 184, 28), ring(180, 160, 28), 'M92 184v-128l116 -24v128M92 96l116 -24')
export const StompingIcon = draw(
  'M80 24h64v80l56 20a32 32 0 0 1 24 32v20h-144zM80 144h144M64 208l-24 24M128 208v24M192 208l24 24',
)

export const PolicyViolationIcon = PolicyViolation
export const SatelliteDishIcon = draw(
  'M48 40a116 116 0 0 0 152 152zM124 116l44 -44M104 196v28M64 224h80M160 32a64 64 0 0 1 56 56',
)

export const SuspiciousActivityIcon = draw(
  'M64 112l20 -64a8 8 0 0 1 8 -8h72a8 8 0 0 1 8 8l20 64M24 112h208M108 172q20 -16 40 0',
  ring(76, 176, 32),
  ring(180, 176, 32),
)
export const LoiteringIcon = draw(person(76, 104), ring(180, 84, 52), 'M180 56v28h24')
export const SolicitationIcon = draw(
  person(76, 104),
  'M216 92a28 20 0 0 0 -28 -20h-8a20 20 0 0 0 0 40h16a20 20 0 0 1 0 40h-8a28 20 0 0 1 -28 -20M188 48v24M188 152v24',
)

export const VandalismIcon = draw('M112 40l96 96 -32 32 -96 -96zM128 120l-96 96M216 176l16 16M184 200v24M224 152h8')
/**
 * The cracks share the point 140 112 and each ends on an edge of the box, so moving or resizing
 * the box means recomputing their ends.
 */
export const BrokenWindowsIcon = draw(
  box(40, 32, 176, 192),
  'M140 112l-32 -80M140 112l76 -32M140 112l76 64M140 112l-24 112M140 112l-100 16',
)
export const GraffitiIcon = draw(
  box(40, 104, 96, 128),
  'M56 104v-16a16 16 0 0 1 16 -16h32a16 16 0 0 1 16 16v16M88 72v-32M40 144h96M40 192h96',
  dot(136, 40),
  dot(176, 24),
  dot(176, 56),
  dot(216, 24),
  dot(216, 56),
  dot(216, 88),
)
