import { localise } from '../../utils/localeStrings'

export const english = {
  selectDate: 'Select Date',
}

export const spanish: Record<keyof typeof english, string> = {
  selectDate: 'Seleccionar Fecha',
}

export const localeStrings = localise(english, spanish)
