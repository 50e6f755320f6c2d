/*
 * Builds Key from Phosphor's Key glyph; Lock is a separate icon.
 */
import { KeyIcon } from 'phosphor-react-native/src/icons/Key'
import { createIcon } from './createIcon'

export const Key = createIcon(KeyIcon)
