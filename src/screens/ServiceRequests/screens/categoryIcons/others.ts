import { Leasing, NewFeature } from '@habitra/icons'
import { draw, ring } from './draw'

export const LeasingIcon = Leasing
export const VoicemailIcon = draw(ring(68, 128, 44), ring(188, 128, 44), 'M68 172h120')
export const TrashCompactorIcon = draw(
  'M40 96v120a8 8 0 0 0 8 8h160a8 8 0 0 0 8 -8v-120M72 120h112M128 24v64M100 64l28 28 28 -28M72 192l28 -32 28 32 28 -32 28 32',
)
export const NewIcon = NewFeature
