/*
 * Builds DollarSign from CurrencyDollar, Phosphor's bare sign without a coin.
 */
import { CurrencyDollarIcon } from 'phosphor-react-native/src/icons/CurrencyDollar'
import { createIcon } from './createIcon'

export const DollarSign = createIcon(CurrencyDollarIcon)
