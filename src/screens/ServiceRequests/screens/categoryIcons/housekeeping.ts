/*
 * Icons for upkeep of a home, two of them ready-made; climate control borrows the package's
 * general heating and cooling icon.
 */
import { HeatingCooling, Trash } from '@habitra/icons'
import { box, dot, draw } from './draw'

/**
 * The star is four curves whose control points lie near its middle, which bends the sides inwards
 * and leaves sharp tips.
 */
export const HousekeepingIcon = draw(
  'M40 216v-108l88 -68 88 68v108zM128 104q4 44 44 48 -40 4 -44 48 -4 -44 -44 -48 40 -4 44 -48z',
)
export const CleaningIcon = draw(
  'M88 88v-56h88v24a32 32 0 0 1 -32 32zM88 88l-32 48v88a8 8 0 0 0 8 8h104a8 8 0 0 0 8 -8v-88l-32 -48M176 56h-16',
  dot(208, 32),
  dot(208, 64),
  dot(208, 96),
)
export const ClimateControlIcon = HeatingCooling
export const PestControlIcon = draw(
  'M80 136a48 48 0 0 1 96 0v40a48 48 0 0 1 -96 0zM128 88v136M80 156h-48M176 156h48M84 112l-40 -32M172 112l40 -32M84 196l-40 28M172 196l40 28M100 92v-20a28 28 0 0 1 56 0v20',
)
export const SmokingIcon = draw(
  box(24, 152, 208, 48),
  'M80 152v48M176 120q-20 -20 0 -40t0 -40M216 120q-20 -20 0 -40t0 -40',
)
export const TrashIcon = Trash
