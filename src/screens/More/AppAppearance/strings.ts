/*
 * Holds the texts of the theme chooser and its restart dialog in English and Spanish, joined by
 * localise into the object that the chooser reads.
 */
import { localise } from '../../../utils/localeStrings'

export const english = {
  use_system_settings: 'System',
  light_theme: 'Light',
  dark_theme: 'Dark',
  confirm_change_theme: 'Change Theme?',
  restart_apply_settings: 'We’ll need to restart the app to apply your settings.',
  restart: 'Restart',
}

/**
 * Typed by the English keys: a missing translation fails to compile.
 */
export const spanish: Record<keyof typeof english, string> = {
  use_system_settings: 'Sistema',
  light_theme: 'Claro',
  dark_theme: 'Oscuro',
  confirm_change_theme: '¿Cambiar de tema?',
  restart_apply_settings: 'Tendremos que reiniciar la aplicación para aplicar tu configuración.',
  restart: 'Reiniciar',
}

export const localeStrings = localise(english, spanish)
