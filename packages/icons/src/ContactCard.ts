/*
 * Builds ContactCard from Phosphor's IdentificationCard glyph, with no weight given.
 */
import { IdentificationCardIcon } from 'phosphor-react-native/src/icons/IdentificationCard'
import { createIcon } from './createIcon'

export const ContactCard = createIcon(IdentificationCardIcon)
