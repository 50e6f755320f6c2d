import { localise } from '../utils/localeStrings'

export const english = { log_out: 'Log Out' }

export const spanish: Record<keyof typeof english, string> = { log_out: 'Cerrar Sesión' }

export const localeStrings = localise(english, spanish)
