import { localise } from '../../../utils/localeStrings'

export const english = {
  choose_from_library: 'Choose from library',
  add_photo_text: 'Add Photo',
  take_photo: 'Take photo',
  delete_photo: 'Delete Photo',
  confirm_delete_photo: 'Are you sure you want to delete this photo?',
  replace_photo: 'Replace photo',
  late_photo: 'Photo Not Sent',
  about_late_photo: 'Your photo was not ready when you submitted, so it has not been sent.',
}

export const spanish: Record<keyof typeof english, string> = {
  choose_from_library: 'Elegir de la biblioteca',
  add_photo_text: 'Agregar una foto',
  take_photo: 'Tomar una foto',
  delete_photo: 'Borrar foto',
  confirm_delete_photo: '¿Estás seguro de que quieres eliminar esta foto?',
  replace_photo: 'Cambiar la foto',
  late_photo: 'Foto no enviada',
  about_late_photo: 'Tu foto no estaba lista cuando enviaste el formulario, así que no se ha enviado.',
}

export const localeStrings = localise(english, spanish)
