/*
 * Builds DesktopComputer from Phosphor's Desktop; Screen uses the Monitor glyph instead.
 */
import { DesktopIcon } from 'phosphor-react-native/src/icons/Desktop'
import { createIcon } from './createIcon'

export const DesktopComputer = createIcon(DesktopIcon)
