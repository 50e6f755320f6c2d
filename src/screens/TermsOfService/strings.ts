import { localise } from '../../utils/localeStrings'

export const english = {
  tos_dialog_title: 'Terms of Service Update',
  tos_dialog_text:
    'Habitra’s Terms of Service have recently been updated. To continue using the app, review and agree to the updated terms.',
  terms_not_loaded: 'The Terms of Service can’t be loaded right now.',
}

export const spanish: Record<keyof typeof english, string> = {
  tos_dialog_title: 'Actualización de los Términos de Servicio',
  tos_dialog_text:
    'Los Términos de Servicio de Habitra han sido actualizados recientemente. Para continuar usando la aplicación, revisa y acepta los términos actualizados.',
  terms_not_loaded: 'Los Términos de Servicio no se pueden cargar en este momento.',
}

export const localeStrings = localise(english, spanish)
