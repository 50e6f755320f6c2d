/*
 * Builds Dash from Phosphor's bare Minus; MinusCircle is the circled form.
 */
import { MinusIcon } from 'phosphor-react-native/src/icons/Minus'
import { createIcon } from './createIcon'

export const Dash = createIcon(MinusIcon)
