import { localise } from '../../utils/localeStrings'

export const english = { level: 'Level' }

export const spanish: Record<keyof typeof english, string> = { level: 'Nivel' }

export const localeStrings = localise(english, spanish)
