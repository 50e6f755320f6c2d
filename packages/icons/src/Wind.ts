/*
 * Wraps Phosphor's Wind icon under the same name, without a weight.
 */
import { WindIcon } from 'phosphor-react-native/src/icons/Wind'
import { createIcon } from './createIcon'

export const Wind = createIcon(WindIcon)
