/*
 * Builds HangingLight from LampPendant, a different glyph from Lamp's.
 */
import { LampPendantIcon } from 'phosphor-react-native/src/icons/LampPendant'
import { createIcon } from './createIcon'

export const HangingLight = createIcon(LampPendantIcon)
