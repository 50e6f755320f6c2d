/*
 * Builds PlayCircle from Phosphor's circled play glyph, with no weight given.
 */
import { PlayCircleIcon } from 'phosphor-react-native/src/icons/PlayCircle'
import { createIcon } from './createIcon'

export const PlayCircle = createIcon(PlayCircleIcon)
