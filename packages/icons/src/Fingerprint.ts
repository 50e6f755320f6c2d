/*
 * Builds Fingerprint from Phosphor's Fingerprint glyph; FaceId uses ScanSmiley instead.
 */
import { FingerprintIcon } from 'phosphor-react-native/src/icons/Fingerprint'
import { createIcon } from './createIcon'

export const Fingerprint = createIcon(FingerprintIcon)
