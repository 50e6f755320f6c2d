/*
 * Builds PaperClip from Phosphor's Paperclip; note the lowercase c when importing.
 */
import { PaperclipIcon } from 'phosphor-react-native/src/icons/Paperclip'
import { createIcon } from './createIcon'

export const PaperClip = createIcon(PaperclipIcon)
