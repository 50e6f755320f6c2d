/*
 * Builds ShieldCheck from Phosphor's separate glyph with the check already drawn in.
 */
import { ShieldCheckIcon } from 'phosphor-react-native/src/icons/ShieldCheck'
import { createIcon } from './createIcon'

export const ShieldCheck = createIcon(ShieldCheckIcon)
