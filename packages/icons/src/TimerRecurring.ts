/*
 * Builds TimerRecurring from ClockClockwise, a clock ringed by a clockwise arrow.
 */
import { ClockClockwiseIcon } from 'phosphor-react-native/src/icons/ClockClockwise'
import { createIcon } from './createIcon'

export const TimerRecurring = createIcon(ClockClockwiseIcon)
