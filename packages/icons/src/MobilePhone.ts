/*
 * Builds MobilePhone from DeviceMobile; the handset glyph belongs to Phone.
 */
import { DeviceMobileIcon } from 'phosphor-react-native/src/icons/DeviceMobile'
import { createIcon } from './createIcon'

export const MobilePhone = createIcon(DeviceMobileIcon)
