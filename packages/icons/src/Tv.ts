/*
 * Builds Tv from Phosphor's TelevisionSimple icon, with no weight passed.
 */
import { TelevisionSimpleIcon } from 'phosphor-react-native/src/icons/TelevisionSimple'
import { createIcon } from './createIcon'

export const Tv = createIcon(TelevisionSimpleIcon)
