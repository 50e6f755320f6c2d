/*
 * Builds Scale from Phosphor's Scales, a two-pan balance and not a resize symbol.
 */
import { ScalesIcon } from 'phosphor-react-native/src/icons/Scales'
import { createIcon } from './createIcon'

export const Scale = createIcon(ScalesIcon)
