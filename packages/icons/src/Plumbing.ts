/*
 * Builds Plumbing from Phosphor's Pipe glyph, with no weight given.
 */
import { PipeIcon } from 'phosphor-react-native/src/icons/Pipe'
import { createIcon } from './createIcon'

export const Plumbing = createIcon(PipeIcon)
