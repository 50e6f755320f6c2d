/*
 * Builds PlusCircle from Phosphor's circled plus, the counterpart of MinusCircle.
 */
import { PlusCircleIcon } from 'phosphor-react-native/src/icons/PlusCircle'
import { createIcon } from './createIcon'

export const PlusCircle = createIcon(PlusCircleIcon)
