/*
 * Icons for doors and their parts, made once on import: two come ready from the icon package and
 * the rest are joined from helper shapes and raw paths.
 */
import { Door, Key } from '@habitra/icons'
import { box, dot, draw, person, ring } from './draw'

export const DoorIcon = Door
export const DeadboltIcon = draw(
  box(32, 56, 128, 144),
  ring(96, 112, 20),
  'M96 132v28M160 104h56a8 8 0 0 1 8 8v32a8 8 0 0 1 -8 8h-56',
)
/**
 * One closed outline goes round the outside and back along the opening, which leaves the frame 40
 * thick at the sides and the top.
 */
export const DoorFrameIcon = draw('M32 224v-184a8 8 0 0 1 8 -8h176a8 8 0 0 1 8 8v184h-40v-152h-112v152z')
export const GarageDoorIcon = draw('M24 216v-112l104 -64 104 64v112M64 216v-88h128v88M64 160h128M64 192h128')
export const HingeIcon = draw(
  box(112, 32, 32, 192),
  'M112 96h32M112 160h32M112 56h-72a8 8 0 0 0 -8 8v128a8 8 0 0 0 8 8h72M144 56h72a8 8 0 0 1 8 8v128a8 8 0 0 1 -8 8h-72',
  dot(72, 96),
  dot(72, 160),
  dot(184, 96),
  dot(184, 160),
)
export const JambIcon = draw('M40 224v-192h112M152 128l64 -56M152 200l64 -56', box(152, 32, 64, 192), dot(112, 136))
export const KeyIcon = Key
/**
 * The shank's lines stop at 116 because the ring's edge is there at 20 above and below its centre:
 * 168 - √(56² - 20²) ≈ 116.
 */
export const KnobIcon = draw(box(32, 48, 32, 160), 'M64 108h52M64 148h52', ring(168, 128, 56))
export const LatchIcon = draw(box(32, 24, 128, 208), 'M72 136v-24h48M160 96h28l44 48h-72')
export const LockedOutIcon = draw(person(68, 92), box(152, 120, 80, 72), 'M168 120v-20a24 24 0 0 1 48 0v20')
export const PanelIcon = draw(box(56, 24, 144, 208), box(88, 56, 80, 56), box(88, 144, 80, 56))
export const StrikeIcon = draw(
  box(56, 24, 96, 208),
  box(88, 104, 32, 48),
  dot(104, 64),
  dot(104, 192),
  'M152 88h32a16 16 0 0 1 16 16v48a16 16 0 0 1 -16 16h-32',
)
export const DoorTrackIcon = draw(box(32, 24, 104, 160), 'M104 96v24M176 104h56M208 80l24 24 -24 24M24 216h208')
