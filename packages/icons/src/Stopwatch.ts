/*
 * Builds Stopwatch from Phosphor's Timer, whereas TimerDisabled is a custom path.
 */
import { TimerIcon } from 'phosphor-react-native/src/icons/Timer'
import { createIcon } from './createIcon'

export const Stopwatch = createIcon(TimerIcon)
