import { localise } from '../../utils/localeStrings'

export const english = {
  dialog_title: 'Leaving Habitra app',
  dialog_description: 'You will be redirected outside of the Habitra app',
}

export const spanish: Record<keyof typeof english, string> = {
  dialog_title: 'Saliendo de la aplicación Habitra',
  dialog_description: 'Serás redirigido fuera de la aplicación Habitra',
}

export const localeStrings = localise(english, spanish)
