/*
 * Builds Gift from Phosphor's Gift glyph; LargeBox uses the Cube instead.
 */
import { GiftIcon } from 'phosphor-react-native/src/icons/Gift'
import { createIcon } from './createIcon'

export const Gift = createIcon(GiftIcon)
