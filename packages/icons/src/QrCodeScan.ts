/*
 * Builds QrCodeScan from Phosphor's plain QrCode glyph, without a scanning frame.
 */
import { QrCodeIcon } from 'phosphor-react-native/src/icons/QrCode'
import { createIcon } from './createIcon'

export const QrCodeScan = createIcon(QrCodeIcon)
