/*
 * Window icons, built from a frame with panes, slats or tracks laid over it as open lines, plus
 * one ready-made.
 */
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
/**
 * The frame's lower right corner is left open for the folded flap, and the mesh lines stop at 152,
 * where the flap begins.
 */
export const ScreenIcon = draw(
  'M152 224h-112a8 8 0 0 1 -8 -8v-176a8 8 0 0 1 8 -8h176a8 8 0 0 1 8 8v112M96 32v192M160 32v120M32 96h192M32 160h120M152 224v-72h72z',
)
export const WindowTrackIcon = draw(
  box(32, 32, 192, 120),
  'M128 32v120M72 208h112M92 188l-20 20 20 20M164 188l20 20 -20 20',
)
export const VericalBlindsIcon = draw(box(32, 32, 192, 32), 'M48 64v160M88 64v160M128 64v160M168 64v160M208 64v160')
