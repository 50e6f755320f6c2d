import { localise } from '../../utils/localeStrings'

export const english = { compact: 'Compact', detailed: 'Detailed' }

export const spanish: Record<keyof typeof english, string> = { compact: 'Compacto', detailed: 'Detallado' }

export const localeStrings = localise(english, spanish)
