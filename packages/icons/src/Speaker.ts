/*
 * Builds Speaker from SpeakerHifi, a loudspeaker cabinet and not a volume symbol.
 */
import { SpeakerHifiIcon } from 'phosphor-react-native/src/icons/SpeakerHifi'
import { createIcon } from './createIcon'

export const Speaker = createIcon(SpeakerHifiIcon)
