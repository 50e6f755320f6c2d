/*
 * Builds Couch from Phosphor's Couch glyph; LivingRoom uses the Armchair instead.
 */
import { CouchIcon } from 'phosphor-react-native/src/icons/Couch'
import { createIcon } from './createIcon'

export const Couch = createIcon(CouchIcon)
