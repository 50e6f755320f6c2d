/*
 * Builds GenericFile from Phosphor's plain File glyph, with no type marking.
 */
import { FileIcon } from 'phosphor-react-native/src/icons/File'
import { createIcon } from './createIcon'

export const GenericFile = createIcon(FileIcon)
