import { Window } from '@habitra/icons'
import { box, draw } from './draw'

export const WindowIcon = Window
export const WindowFrameIcon = draw(box(32, 32, 192, 192), box(76, 76, 104, 104))
export const GlassIcon = draw(box(48, 24, 160, 208), 'M80 112l48 -48M80 160l96 -96M128 192l48 -48')
export const LockIcon = draw(
  'M104 208h-64a8 8 0 0 1 -8 -8v-160a8 8 0 0 1 8 -8h144a8 8 0 0 1 8 8v32M112 32v80M32 112h80',
  box(136, 144, 88, 80),
  'M156 144v-16a24 24 0 0 1 48 0v16',
)
export const MiniBlindsIcon = draw(box(32, 32, 192, 32), 'M40 100h176M40 136h176M40 172h176M40 208h176')
export const ScreenIcon = draw(
  box(32, 32, 192, 192),
  'M80 32v192M128 32v192M176 32v192M32 80h192M32 128h192M32 176h192',
)
export const WindowTrackIcon = draw(box(40, 24, 176, 136), 'M128 24v136M100 92h-28M156 92h28M24 192h208M24 224h208')
export const VericalBlindsIcon = draw(box(32, 32, 192, 32), 'M48 64v160M88 64v160M128 64v160M168 64v160M208 64v160')
