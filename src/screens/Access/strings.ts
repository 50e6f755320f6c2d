import { localise } from '../../utils/localeStrings'

export const english = {
  available_until: 'Available Until:',
  available_on: 'Available On:',
  expired_on: 'Expired On:',
  available_permanent: 'Available Until: Access is revoked',
  unsupported_activation: 'Unsupported Activation Type. Contact Support',
  error_add_to_lock: "FAILED: Couldn't add to lock",
  error_replace_code: "FAILED: Couldn't replace code",
  error_remove_from_lock: "FAILED: Couldn't remove from lock",
  pending_remove: 'Pending: Removing now...',
  pending_add: 'Pending: Adding now...',
  pending_replace: 'Pending: Replacing now...',
  remove_success: 'Successfully revoked access code',
  no_codes: 'No Access Codes',
  delivery_code: 'Delivery Code',
  copy_to_clipboard: 'COPY TO CLIPBOARD',
  revoke_access: 'Revoke Access',
  revoke_access_confirm_title: 'Revoke Access for This Guest?',
  revoke_access_confirm_text: 'Remove this guest and their access credentials permanently?',
}

export const spanish: Record<keyof typeof english, string> = {
  available_until: 'Disponible hasta:',
  available_on: 'Disponible en:',
  expired_on: 'Expirado el:',
  available_permanent: 'Disponible hasta: Que se revoque el acceso',
  unsupported_activation: 'Tipo de activación no admitido. Contacta a Soporte',
  error_add_to_lock: 'FALLÓ: No se pudo agregar al bloqueo',
  error_replace_code: 'FALLÓ: No se pudo reemplazar el código',
  error_remove_from_lock: 'FALLÓ: No se pudo eliminar del bloqueo',
  pending_remove: 'Pendiente: Eliminando ahora...',
  pending_add: 'Pendiente: Agregando ahora...',
  pending_replace: 'Pendiente: Reemplazando ahora...',
  remove_success: 'Código de acceso revocado con éxito',
  no_codes: 'Sin códigos de acceso',
  delivery_code: 'Código de Entrega',
  copy_to_clipboard: 'COPIAR AL PORTAPAPELES',
  revoke_access: 'Revocar Acceso',
  revoke_access_confirm_title: '¿Revocar Acceso de Este Invitado?',
  revoke_access_confirm_text: '¿Eliminar permanentemente a este invitado y sus credenciales de acceso?',
}

export const localeStrings = localise(english, spanish)
