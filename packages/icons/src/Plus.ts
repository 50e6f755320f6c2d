/*
 * Builds Plus from Phosphor's bare plus; PlusCircle is the circled form.
 */
import { PlusIcon } from 'phosphor-react-native/src/icons/Plus'
import { createIcon } from './createIcon'

export const Plus = createIcon(PlusIcon)
