/*
 * Wraps Phosphor's Volleyball icon under the same name, without a weight.
 */
import { VolleyballIcon } from 'phosphor-react-native/src/icons/Volleyball'
import { createIcon } from './createIcon'

export const Volleyball = createIcon(VolleyballIcon)
