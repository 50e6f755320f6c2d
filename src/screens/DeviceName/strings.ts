/*
 * Holds the texts of the name screen in English and Spanish; the type of the Spanish table makes a
 * key that is absent there a compile error.
 */
import { localise } from '../../utils/localeStrings'

export const english = {
  name: 'Name',
  device_name_prevent_back: "You haven't finished changing your Device Name. Are you sure you want to leave?",
  name_validation_error: 'Please enter a device name',
}

export const spanish: Record<keyof typeof english, string> = {
  name: 'Nombre',
  device_name_prevent_back: 'No has terminado de cambiar la nombre de tu dispositivo. ¿Estás seguro que quieres irte?',
  name_validation_error: 'Por favor, ingresa un nombre de dispositivo',
}

export const localeStrings = localise(english, spanish)
