import { localise } from '../../../utils/localeStrings'

/** All else in the debug menu is in English only. */
export const english = { activate: 'Activate Spanish' }

export const spanish: Record<keyof typeof english, string> = { activate: 'Desactivar Español' }

export const localeStrings = localise(english, spanish)
