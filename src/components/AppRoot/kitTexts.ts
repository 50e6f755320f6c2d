import { kitTexts, type KitTexts } from '@habitra/native-ui'
import { getLanguage } from '../../utils/localeStrings'
import { common } from '../../utils/strings'

/** What the kit says by itself, in the language of the app. */
export const getKitTexts = (): KitTexts => (getLanguage().startsWith('es') ? spanish : kitTexts)

const { cancel, close, confirm, dismiss, ok, required, submit } = common.spanish

const spanish: KitTexts = {
  language: 'es',
  cancel,
  clearValue: 'Borrar texto',
  close,
  confirm,
  currentResident: 'Actual',
  decrease: 'Disminuir',
  dismiss,
  endOfResults: 'Fin de los resultados',
  fetchingMoreResults: 'Cargando más resultados...',
  hidePassword: 'Ocultar contraseña',
  increase: 'Aumentar',
  loading: 'Cargando',
  menu: 'Menú',
  menuOf: (name) => `Menú de ${name}`,
  noEmail: 'SIN CORREO ELECTRÓNICO',
  noPhone: 'SIN TELÉFONO',
  ok,
  required,
  showPassword: 'Mostrar contraseña',
  submit,
  submitting: 'Enviando...',
  viewLess: 'Ver Menos',
  viewMore: 'Ver Más',
  yearDigits: 'aaaa',
}
