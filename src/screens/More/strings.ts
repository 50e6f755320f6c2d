import { localise } from '../../utils/localeStrings'

export const english = {
  account_settings: 'Account Settings',
  login_settings: 'Login Settings',
  tfa: 'Two-Factor Authentication',
}

export const spanish: Record<keyof typeof english, string> = {
  account_settings: 'Configuración de Cuenta',
  login_settings: 'Configuración de Inicio de Sesión',
  tfa: 'Autenticación de Dos Factores',
}

export const localeStrings = localise(english, spanish)
