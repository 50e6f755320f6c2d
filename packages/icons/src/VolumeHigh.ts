/*
 * Builds VolumeHigh from Phosphor's SpeakerHigh icon, with no weight passed.
 */
import { SpeakerHighIcon } from 'phosphor-react-native/src/icons/SpeakerHigh'
import { createIcon } from './createIcon'

export const VolumeHigh = createIcon(SpeakerHighIcon)
