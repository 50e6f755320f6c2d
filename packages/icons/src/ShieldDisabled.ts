/*
 * Builds ShieldDisabled from ShieldSlash; the slash is part of the glyph.
 */
import { ShieldSlashIcon } from 'phosphor-react-native/src/icons/ShieldSlash'
import { createIcon } from './createIcon'

export const ShieldDisabled = createIcon(ShieldSlashIcon)
