import { localise } from '../utils/localeStrings'

export const english = { log_out: 'Log Out', other_home: 'You are now in {0}' }

export const spanish: Record<keyof typeof english, string> = {
  log_out: 'Cerrar Sesión',
  other_home: 'Ahora estás en {0}',
}

export const localeStrings = localise(english, spanish)
