/*
 * Builds Phone from Phosphor's handset glyph; MobilePhone uses DeviceMobile instead.
 */
import { PhoneIcon } from 'phosphor-react-native/src/icons/Phone'
import { createIcon } from './createIcon'

export const Phone = createIcon(PhoneIcon)
