/*
 * Icons for floor coverings, drawn either flat from above or as a slab in perspective, with seams
 * as open lines over the outline.
 */
import { box, dot, draw } from './draw'

export const FlooringIcon = draw('M72 64h112l48 128h-208zM109 64l-16 128M147 64l16 128M50 120h156')
export const CarpetIcon = draw(
  box(56, 48, 144, 160),
  'M72 48v-20M100 48v-20M128 48v-20M156 48v-20M184 48v-20M72 208v20M100 208v20M128 208v20M156 208v20M184 208v20M128 80l32 48 -32 48 -32 -48z',
)
export const FlooringConcreteIcon = draw('M72 64h112l48 104v40h-208v-40zM24 168h208M136 64l-20 32 32 24 -20 48')
export const TileIcon = draw(
  box(32, 32, 192, 192),
  'M128 80l48 48 -48 48 -48 -48zM128 32v48M128 176v48M32 128h48M176 128h48',
)
/**
 * A radius of 24 on a width of 48 leaves no straight part across, so the box becomes a roll with
 * round ends.
 */
export const VinylIcon = draw(
  box(32, 32, 48, 192, 24),
  'M80 64h136a8 8 0 0 1 8 8v112a8 8 0 0 1 -8 8h-136M56 64v.1',
  dot(128, 104),
  dot(176, 104),
  dot(128, 152),
  dot(176, 152),
)
export const WoodIcon = draw(
  box(32, 32, 192, 192),
  'M80 32v192M128 32v192M176 32v192M32 160h48M80 80h48M128 176h48M176 104h48',
)
