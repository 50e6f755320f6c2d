/*
 * Builds CreditCard from Phosphor's glyph; ContactCard uses the identification card instead.
 */
import { CreditCardIcon } from 'phosphor-react-native/src/icons/CreditCard'
import { createIcon } from './createIcon'

export const CreditCard = createIcon(CreditCardIcon)
