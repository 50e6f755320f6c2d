import { localise } from '../../utils/localeStrings'
import { common } from '../../utils/strings'

export const english = {
  dialog_title: 'Leaving Habitra app',
  dialog_description: 'You will be redirected outside of the Habitra app',
  continue: common.english.continue,
  cancel: common.english.cancel,
}

export const spanish: Record<keyof typeof english, string> = {
  dialog_title: 'Saliendo de la aplicación Habitra',
  dialog_description: 'Serás redirigido fuera de la aplicación Habitra',
  continue: common.spanish.continue,
  cancel: common.spanish.cancel,
}

export const localeStrings = localise(english, spanish)
