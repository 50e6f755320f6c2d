/*
 * Passes Phosphor's Trash icon to createIcon with the 'bold' weight.
 */
import { TrashIcon } from 'phosphor-react-native/src/icons/Trash'
import { createIcon } from './createIcon'

export const TrashBold = createIcon(TrashIcon, 'bold')
