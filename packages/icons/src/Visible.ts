/*
 * Builds Visible from Phosphor's Eye icon, with no weight passed.
 */
import { EyeIcon } from 'phosphor-react-native/src/icons/Eye'
import { createIcon } from './createIcon'

export const Visible = createIcon(EyeIcon)
