import { localise } from '../../utils/localeStrings'

export const english = {
  update_required_title: 'Update Required',
  update_required_text: 'Please update to the latest version of the app.',
  update_required_error_banner: 'App update required. Please update to the latest version.',
}

export const spanish: Record<keyof typeof english, string> = {
  update_required_title: 'Actualización Requerida',
  update_required_text: 'Por favor actualiza a la última versión de la aplicación.',
  update_required_error_banner: 'Se requiere actualizar la aplicación. Por favor, actualice a la última versión.',
}

export const localeStrings = localise(english, spanish)
