import { localise } from '../../utils/localeStrings'

export const english = { navigate_back: 'Navigate back' }

export const spanish: Record<keyof typeof english, string> = { navigate_back: 'Regresar' }

export const localeStrings = localise(english, spanish)
