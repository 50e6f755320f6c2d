import { draw } from './draw'

const slope = 'M72 48h112l48 160h-208z'

export const RoofIcon = draw('M72 40h112l48 88h-208zM48 128v88h160v-88')
export const DeckingIcon = draw(slope, 'M63 88h130M51 128h154M42 168h172M144 48v40M104 88v40M160 128v40M96 168v40')
export const RoofMetalIcon = draw(slope, 'M100 48l-24 160M128 48v160M156 48l24 160')
export const ShinglesIcon = draw(
  slope,
  'M60 88a22 22 0 0 0 45 0a22 22 0 0 0 46 0a22 22 0 0 0 45 0M44 144a28 28 0 0 0 56 0a28 28 0 0 0 56 0a28 28 0 0 0 56 0',
)
