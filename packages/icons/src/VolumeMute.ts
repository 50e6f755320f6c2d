/*
 * Shows muted sound with Phosphor's crossed-out speaker, SpeakerSlash.
 */
import { SpeakerSlashIcon } from 'phosphor-react-native/src/icons/SpeakerSlash'
import { createIcon } from './createIcon'

export const VolumeMute = createIcon(SpeakerSlashIcon)
