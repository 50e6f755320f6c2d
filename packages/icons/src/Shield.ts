/*
 * Builds Shield from Phosphor's plain Shield; ShieldCheck and ShieldDisabled add marks.
 */
import { ShieldIcon } from 'phosphor-react-native/src/icons/Shield'
import { createIcon } from './createIcon'

export const Shield = createIcon(ShieldIcon)
