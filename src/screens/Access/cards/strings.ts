import { localise } from '../../../utils/localeStrings'

export const english = {
  permanent_description:
    'This is a permanent guest pass to your home and community. Your guest can access this pass via the Corvel Pass app.',
  temporary_description_active:
    'This is a temporary guest pass to your home and community. It will expire on {0}. Your guest can access this pass via the Corvel Pass App.',
  temporary_description_inactive:
    'This is a temporary guest pass to your home and community. It will be available on {0}. Your guest can access this pass via the Corvel Pass App.',
  temporary_description_expired: 'This is a temporary guest pass to your home and community. It expired on {0}',
  delivery_description: 'This is a temporary code that will allow guest access to your building. It will expire on',
  until_revoke_description:
    'This code will grant your guest {0} access to authorized doors within your community, until revoked.',
  at_time_description: 'This is a temporary guest code to your community. It will be available on',
  until_time_description: 'This is a temporary guest code to your community. It will expire on',
  expired_description: 'This is a temporary guest code to your community. It expired on',
  community_access_label: 'Community Access',
  community_access_description: 'This code will grant you access to authorized doors within your community.',
  my_residence_title: 'My Residence',
  get_new_code_label: 'Get a new code',
  resident_card_explanation_1: 'This is your personal code for your home. Enter this code on the PIN pad and press the',
  resident_card_explanation_2: 'button to unlock.',
  guest_code_title: 'This is a {0} guest code',
  permanent_guest_description: '{0}, it will remain active until you revoke access for this guest.',
  recurring_inactive_guest_description: 'it is currently inactive and will only be available at these times:',
  temporary_inactive_guest_description: 'it will automatically be activated after it starts on:',
  recurring_active_guest_description: 'it will be automatically activated during these times:',
  active_guest_description: 'it will be automatically revoked after it expires on:',
  permanent: 'permanent',
  temporary: 'temporary',
  recurring: 'recurring',
  delivery: 'Delivery',
}

export const spanish: Record<keyof typeof english, string> = {
  permanent_description:
    'Este es un pase de invitado permanente para tu hogar y comunidad. Tu invitado puede acceder a este pase a través de la aplicación Corvel Pass.',
  temporary_description_active:
    'Este es un pase de invitado temporal para tu hogar y comunidad. Caducará el {0}. Tu invitado puede acceder a este pase a través de la aplicación Corvel Pass.',
  temporary_description_inactive:
    'Este es un pase de invitado temporal para tu unidad y comunidad. Estará disponible en {0}. Tu invitado puede acceder a este pase a través de la aplicación Corvel Pass.',
  temporary_description_expired: 'Este es un pase de invitado temporal para tu unidad y comunidad. Expiró el {0}',
  delivery_description: 'Este es un código temporal que permitirá el acceso de invitados a tu edificio. Caducará el',
  until_revoke_description:
    'Este código le otorgará a tu invitado {0} acceso a puertas autorizadas dentro de tu comunidad, hasta que sea revocado.',
  at_time_description: 'Este es un código de invitado temporal para tu comunidad. Estará disponible en',
  until_time_description: 'Este es un código de invitado temporal para tu comunidad. Caducará el',
  expired_description: 'Este es un código de invitado temporal para tu comunidad. Expiró el',
  community_access_label: 'Acceso a la Comunidad',
  community_access_description: 'Este código te otorgará acceso a puertas autorizadas dentro de tu comunidad.',
  my_residence_title: 'Mi Residencia',
  get_new_code_label: 'Obtener un nuevo código',
  resident_card_explanation_1:
    'Este es tu código personal para tu hogar. Ingresa este código en el teclado PIN y presiona el botón',
  resident_card_explanation_2: 'para desbloquear.',
  guest_code_title: 'Este es un código de invitado {0}',
  permanent_guest_description: '{0}, permanecerá activo hasta que revoques el acceso de este invitado',
  recurring_inactive_guest_description: 'actualmente está inactivo y solo estará disponible en estos horarios:',
  temporary_inactive_guest_description: 'se activará automáticamente después de que comience el:',
  recurring_active_guest_description: 'se activará automáticamente durante estos horarios:',
  active_guest_description: 'será revocado automáticamente después de que caduque el:',
  permanent: 'permanente',
  temporary: 'temporario',
  recurring: 'recurrente',
  delivery: 'Entrega',
}

export const localeStrings = localise(english, spanish)
