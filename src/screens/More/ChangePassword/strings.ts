import { localise } from '../../../utils/localeStrings'

export const english = {
  logged_out_message: 'You will be logged out after changing your password. Use your new password to log back in.',
  submit_header_right_label: 'Submit change password request',
  pwd_update_failed: 'Failed to update password',
  pwd_update_unanswered:
    "We couldn't tell whether your password was changed. If your current one no longer works, use the new one.",
}

export const spanish: Record<keyof typeof english, string> = {
  logged_out_message:
    'Se cerrará tu sesión después de cambiar tu contraseña. Utiliza tu nueva contraseña para volver a iniciar sesión.',
  submit_header_right_label: 'Enviar solicitud de cambio de contraseña',
  pwd_update_failed: 'No se pudo actualizar la contraseña',
  pwd_update_unanswered: 'No pudimos saber si tu contraseña cambió. Si la actual ya no funciona, utiliza la nueva.',
}

export const localeStrings = localise(english, spanish)
