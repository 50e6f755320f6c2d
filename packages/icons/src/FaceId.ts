/*
 * Builds FaceId from ScanSmiley, a smiling face inside scan corners.
 */
import { ScanSmileyIcon } from 'phosphor-react-native/src/icons/ScanSmiley'
import { createIcon } from './createIcon'

export const FaceId = createIcon(ScanSmileyIcon)
