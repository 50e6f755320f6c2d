/*
 * Wraps Phosphor's Wrench icon under the same name, without a weight.
 */
import { WrenchIcon } from 'phosphor-react-native/src/icons/Wrench'
import { createIcon } from './createIcon'

export const Wrench = createIcon(WrenchIcon)
