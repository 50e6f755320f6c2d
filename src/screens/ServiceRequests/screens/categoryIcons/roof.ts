/*
 * Roof icons, three of which lay their own seams over one shared slope.
 */
import { draw } from './draw'

/**
 * The sides spread 48 over a drop of 160, so a seam at y 88 runs from 60 to 196.
 */
const slope = 'M72 48h112l48 160h-208z'

export const RoofIcon = draw('M72 64h112l48 80h-208zM48 144v72h160v-72M152 64v-32h32v32')
export const DeckingIcon = draw(slope, 'M60 88h136M48 128h160M96 128l-16 80M160 128l16 80')
export const RoofMetalIcon = draw(slope, 'M100 48l-24 160M128 48v160M156 48l24 160')
export const ShinglesIcon = draw(slope, 'M57 100h142M41 154h174M128 48v52M92 100l-6 54M164 100l6 54M128 154v54')
