/*
 * Pairs the English banner text with its Spanish one; the Record type makes a key without a
 * translation a type error.
 */
import { localise } from '../../utils/localeStrings'

export const english = {
  banner_message: "We've discovered an issue with your lock that requires a power cycle",
}

export const spanish: Record<keyof typeof english, string> = {
  banner_message: 'Hemos detectado un problema con tu cerradura que requiere apagarla y volver a encenderla',
}

export const localeStrings = localise(english, spanish)
