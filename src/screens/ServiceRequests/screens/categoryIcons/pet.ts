/*
 * Icons for trouble with pets and their care. Three share the dog outline below and differ in what
 * is drawn around it; the others have paths of their own.
 */
import { draw, ring } from './draw'

/**
 * The place given is the tip of the tail, not a corner. The outline reaches 152 to the right, 16
 * up and 112 down, so dog(40, 112) ends at x 192 with its feet at 224.
 */
const dog = (x: number, y: number) =>
  `M${x} ${y}q0 32 24 32h56l20 -48 16 16h28a8 8 0 0 1 8 8a24 24 0 0 1 -24 24h-8v80h-28v-36h-40v36h-28v-80`

export const PetIcon = draw(
  'M128 120c-28 0 -56 36 -56 60 0 16 12 28 28 28 12 0 20 -8 28 -8s16 8 28 8c16 0 28 -12 28 -28 0 -24 -28 -60 -56 -60z',
  ring(44, 116, 18),
  ring(92, 64, 18),
  ring(164, 64, 18),
  ring(212, 116, 18),
)
export const AggressionIcon = draw(
  'M40 224v-96l16 -96 48 40h64l64 32v32l-12 24 -20 -24h-12l-20 24 -12 -24h-32l24 64h64M104 104l24 8M136 200v24',
)
export const BreedRestrictionsIcon = draw(dog(40, 112), 'M32 48l20 20 36 -36M192 32l40 40M232 32l-40 40')
export const PetNoiseIcon = draw(dog(16, 112), 'M196 72l20 -16M204 108h28M196 144l20 16')
export const PhysicalDamageIcon = draw(
  'M56 104v-40a32 32 0 0 1 32 -32h80a32 32 0 0 1 32 32v40M56 104a28 28 0 0 0 -8 52v52h160v-52a28 28 0 0 0 -8 -52 28 28 0 0 0 -28 28v20h-88v-20a28 28 0 0 0 -28 -28zM112 64l-16 48M140 64l-16 48M168 64l-16 48',
)
export const UnauthorizedPetIcon = draw(
  'M96 144c-24 0 -44 26 -44 46 0 14 10 22 22 22 10 0 14 -6 22 -6s12 6 22 6c12 0 22 -8 22 -22 0 -20 -20 -46 -44 -46z',
  ring(36, 132, 12),
  ring(72, 92, 12),
  ring(120, 92, 12),
  ring(156, 132, 12),
  'M176 32l48 48M224 32l-48 48',
)
/**
 * The lead is drawn as two pieces with a gap between 80 56 and 112 68, so that it looks broken.
 */
export const UnleashedPetIcon = draw(dog(72, 112), ring(40, 40, 16), 'M55 46l25 10M112 68l24 10')
export const VaccinationIcon = draw(
  'M24 232l44 -44M60 144l84 -84 52 52 -84 84h-52zM168 88l40 -40M184 24l48 48M96 108l24 24M124 80l24 24',
)
export const WasteIcon = draw(
  'M56 216a28 28 0 0 1 -4 -56 28 28 0 0 1 24 -48 28 28 0 0 1 24 -44q24 -8 16 -40 48 12 44 48a28 28 0 0 1 20 36 28 28 0 0 1 24 48 28 28 0 0 1 -4 56zM100 112h48M76 160h104',
)
