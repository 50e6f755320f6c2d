/*
 * Builds Picture from Phosphor's Image; the alias ImageIcon avoids the global Image name.
 */
import { ImageIcon } from 'phosphor-react-native/src/icons/Image'
import { createIcon } from './createIcon'

export const Picture = createIcon(ImageIcon)
