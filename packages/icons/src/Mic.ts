/*
 * Builds Mic from the glyph that Phosphor calls Microphone.
 */
import { MicrophoneIcon } from 'phosphor-react-native/src/icons/Microphone'
import { createIcon } from './createIcon'

export const Mic = createIcon(MicrophoneIcon)
