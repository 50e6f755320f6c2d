import { Door, Key } from '@habitra/icons'
import { box, dot, draw, ring } from './draw'

export const DoorIcon = Door
export const DeadboltIcon = draw(
  box(32, 56, 128, 144),
  ring(96, 112, 20),
  'M96 132v28M160 104h56a8 8 0 0 1 8 8v32a8 8 0 0 1 -8 8h-56',
)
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
export const JambIcon = draw(box(40, 32, 48, 192), 'M128 40h24M192 40h24v24M216 104v24M216 168v24M216 216v8')
export const KeyIcon = Key
export const KnobIcon = draw(box(32, 48, 32, 160), 'M64 108h52M64 148h52', ring(168, 128, 56))
export const LatchIcon = draw(box(40, 32, 64, 192), dot(72, 68), dot(72, 188), 'M104 96h48l64 64h-112')
export const LockedOutIcon = draw(
  ring(68, 92, 28),
  'M24 208v-20a44 44 0 0 1 88 0v20M144 224v-184a8 8 0 0 1 8 -8h64a8 8 0 0 1 8 8v184M136 224h96M176 128v16',
)
export const PanelIcon = draw(box(56, 24, 144, 208), box(88, 56, 80, 56), box(88, 144, 80, 56))
export const StrikeIcon = draw(
  box(56, 24, 96, 208),
  box(88, 104, 32, 48),
  dot(104, 64),
  dot(104, 192),
  'M152 88h32a16 16 0 0 1 16 16v48a16 16 0 0 1 -16 16h-32',
)
export const DoorTrackIcon = draw(box(32, 24, 104, 160), 'M104 96v24M176 104h56M208 80l24 24 -24 24M24 216h208')
