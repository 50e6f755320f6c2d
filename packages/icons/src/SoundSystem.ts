/*
 * Builds SoundSystem from Phosphor's Radio glyph; Speaker has its own glyph.
 */
import { RadioIcon } from 'phosphor-react-native/src/icons/Radio'
import { createIcon } from './createIcon'

export const SoundSystem = createIcon(RadioIcon)
