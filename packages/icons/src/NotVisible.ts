/*
 * Builds NotVisible from EyeSlash, Phosphor's eye with a line through it.
 */
import { EyeSlashIcon } from 'phosphor-react-native/src/icons/EyeSlash'
import { createIcon } from './createIcon'

export const NotVisible = createIcon(EyeSlashIcon)
