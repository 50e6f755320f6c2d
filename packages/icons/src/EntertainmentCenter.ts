/*
 * Builds EntertainmentCenter from Phosphor's Television glyph, so it shows a TV.
 */
import { TelevisionIcon } from 'phosphor-react-native/src/icons/Television'
import { createIcon } from './createIcon'

export const EntertainmentCenter = createIcon(TelevisionIcon)
