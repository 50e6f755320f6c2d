/*
 * Icons for requests outside the other groups, two drawn here and two passed on ready-made.
 */
import { Leasing, NewFeature } from '@habitra/icons'
import { bag, draw, ring } from './draw'

export const LeasingIcon = Leasing
export const VoicemailIcon = draw(ring(64, 124, 44), ring(192, 124, 44), 'M64 168h128')
export const TrashCompactorIcon = draw(bag(128, 108), 'M128 24v32M48 56h160M48 216h160')
export const NewIcon = NewFeature
