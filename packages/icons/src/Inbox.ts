/*
 * Builds Inbox from the glyph that Phosphor calls Tray.
 */
import { TrayIcon } from 'phosphor-react-native/src/icons/Tray'
import { createIcon } from './createIcon'

export const Inbox = createIcon(TrayIcon)
