import { localise } from '../utils/localeStrings'

export const english = {
  log_out: 'Log Out',
  other_home: 'You are now in {0}',
  sign_in_unkept:
    'Your phone has no room to keep you signed in. You will have to sign in again when you next open the app.',
}

export const spanish: Record<keyof typeof english, string> = {
  log_out: 'Cerrar Sesión',
  other_home: 'Ahora estás en {0}',
  sign_in_unkept:
    'Tu teléfono no tiene espacio para mantener tu sesión iniciada. Tendrás que iniciar sesión de nuevo la próxima vez que abras la aplicación.',
}

export const localeStrings = localise(english, spanish)
