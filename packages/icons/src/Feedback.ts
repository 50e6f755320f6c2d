/*
 * Builds Feedback from ChatCenteredText, a speech bubble holding lines of text.
 */
import { ChatCenteredTextIcon } from 'phosphor-react-native/src/icons/ChatCenteredText'
import { createIcon } from './createIcon'

export const Feedback = createIcon(ChatCenteredTextIcon)
