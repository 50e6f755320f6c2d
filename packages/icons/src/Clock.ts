/*
 * Builds Clock from Phosphor's plain Clock; TimerRecurring uses the ClockClockwise glyph.
 */
import { ClockIcon } from 'phosphor-react-native/src/icons/Clock'
import { createIcon } from './createIcon'

export const Clock = createIcon(ClockIcon)
