/*
 * Builds Messages from Chats, Phosphor's glyph of overlapping speech bubbles.
 */
import { ChatsIcon } from 'phosphor-react-native/src/icons/Chats'
import { createIcon } from './createIcon'

export const Messages = createIcon(ChatsIcon)
