/*
 * Builds PingPongPaddles from Phosphor's PingPong glyph, with no weight given.
 */
import { PingPongIcon } from 'phosphor-react-native/src/icons/PingPong'
import { createIcon } from './createIcon'

export const PingPongPaddles = createIcon(PingPongIcon)
