import { localise } from '../../utils/localeStrings'

export const english = {
  import_contacts_title: 'Add a new guest using your existing contacts.',
  error_grant_contacts_permissions_title: 'You must grant contact permissions in order to import contacts',
  contacts_explanation:
    'When you allow Habitra access to contacts, we only use the contact information you select for the guest code. No other contact information is sent to Habitra.',
  learn_more_about_our: 'Learn more about our ',
  data_privacy_policy: 'data privacy policy',
}

export const spanish: Record<keyof typeof english, string> = {
  import_contacts_title: 'Agrega un nuevo invitado usando tus contactos existentes.',
  error_grant_contacts_permissions_title: 'Debes otorgar permiso a tus Contactos para poder importar contactos',
  contacts_explanation:
    'Cuando permites que Habitra acceda a tus contactos, solo utilizamos la información de contacto que seleccionas para el código de huésped. No se envía ninguna otra información de contacto a Habitra.',
  learn_more_about_our: 'Conoce más sobre nuestra ',
  data_privacy_policy: 'política de privacidad de datos',
}

export const localeStrings = localise(english, spanish)
