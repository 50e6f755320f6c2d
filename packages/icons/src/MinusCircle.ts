/*
 * Builds MinusCircle from Phosphor's circled minus; Dash is the bare stroke.
 */
import { MinusCircleIcon } from 'phosphor-react-native/src/icons/MinusCircle'
import { createIcon } from './createIcon'

export const MinusCircle = createIcon(MinusCircleIcon)
