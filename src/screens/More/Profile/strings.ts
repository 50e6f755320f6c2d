import { localise } from '../../../utils/localeStrings'

export const english = {
  mobile_phone: 'Mobile Phone',
  logged_out_message:
    'You will be logged out after changing your email. To log back in, enter your new email and current password. A confirmation will be sent to your new email address.',
  profile_updated_successfully: 'Profile updated successfully',
  could_not_update_profile: 'Could not update profile. Try again.',
  too_many_attempts: 'Too many attempts to update your email, please wait 5 minutes and try again.',
  profile_edit_prevent_back: "You haven't finished updating your profile changes. Are you sure you want to leave?",
}

export const spanish: Record<keyof typeof english, string> = {
  mobile_phone: 'Teléfono Móvil',
  logged_out_message:
    'Se cerrará su sesión después de cambiar su correo electrónico. Para volver a iniciar sesión, introduzca su nuevo correo electrónico y su contraseña actual. Se enviará una confirmación a su nueva dirección de correo electrónico.',
  profile_updated_successfully: 'Perfil actualizado con éxito',
  could_not_update_profile: 'No se pudo actualizar el perfil. Intenta otra vez.',
  too_many_attempts:
    'Demasiados intentos para actualizar tu correo electrónico, espera 5 minutos y vuelve a intentarlo.',
  profile_edit_prevent_back: 'No has terminado de actualizar los cambios de tu perfil. ¿Estás seguro que quieres irte?',
}

export const localeStrings = localise(english, spanish)
