import { Leasing, NewFeature } from '@habitra/icons'
import { bag, box, draw } from './draw'

export const LeasingIcon = Leasing
export const AnsweringServiceIcon = draw(
  'M40 136v-8a88 88 0 0 1 176 0v8M216 200a32 24 0 0 1 -32 24h-48',
  box(32, 136, 40, 64),
  box(184, 136, 40, 64),
)
export const TrashCompactorIcon = draw(bag(128, 108), 'M128 24v32M48 56h160M48 216h160')
export const NewIcon = NewFeature
