import { localise } from '../../utils/localeStrings'

/** Titles of the account's screens. The debug menu and its playgrounds are in English only. */
export const english = {
  account: 'Account',
  marketplace: 'Marketplace',
  account_settings: 'Account Settings',
  edit_user_info: 'Edit User Info',
  sign_in_preferences: 'Sign In Preferences',
  thermostat_widget: 'Thermostat Widget',
  community_wifi: 'Community WiFi',
  habitra_privacy: 'Habitra Privacy',
  help_support: 'Help & Support',
}

export const spanish: Record<keyof typeof english, string> = {
  account: 'Cuenta',
  marketplace: 'Mercado',
  account_settings: 'Configuracion de Cuenta',
  edit_user_info: 'Editar información de usuario',
  sign_in_preferences: 'Preferencias de inicio de sesión',
  thermostat_widget: 'Widget del termostato',
  community_wifi: 'Community WiFi',
  habitra_privacy: 'Privacidad de Habitra',
  help_support: 'Servicio de asistencia',
}

export const localeStrings = localise(english, spanish)
