import { defaultLocale, type LocaleObject } from 'yup'
import { getLanguage } from './localeStrings'

/** What forms say where a rule has no text of its own. */
export const getYupLocale = (): LocaleObject => (getLanguage().startsWith('es') ? spanish : defaultLocale)

const spanish: LocaleObject = {
  mixed: {
    default: '${path} no es válido',
    required: '${path} es un campo requerido',
    defined: '${path} debe estar definido',
    notNull: '${path} no puede estar vacío',
    oneOf: '${path} debe ser uno de estos valores: ${values}',
    notOneOf: '${path} no puede ser ninguno de estos valores: ${values}',
    notType: '${path} no tiene el formato correcto',
  },
  string: {
    length: '${path} debe tener exactamente ${length} caracteres',
    min: '${path} debe tener al menos ${min} caracteres',
    max: '${path} debe tener como máximo ${max} caracteres',
    matches: '${path} no tiene el formato correcto',
    email: '${path} debe ser un correo electrónico válido',
    url: '${path} debe ser una dirección web válida',
    uuid: '${path} debe ser un UUID válido',
    datetime: '${path} debe ser una fecha y hora válida',
    datetime_precision: '${path} debe ser una fecha y hora con ${precision} decimales en los segundos',
    datetime_offset: '${path} debe ser una fecha y hora en UTC',
    trim: '${path} no puede empezar ni terminar con espacios',
    lowercase: '${path} debe estar en minúsculas',
    uppercase: '${path} debe estar en mayúsculas',
  },
  number: {
    min: '${path} debe ser mayor o igual que ${min}',
    max: '${path} debe ser menor o igual que ${max}',
    lessThan: '${path} debe ser menor que ${less}',
    moreThan: '${path} debe ser mayor que ${more}',
    positive: '${path} debe ser un número positivo',
    negative: '${path} debe ser un número negativo',
    integer: '${path} debe ser un número entero',
  },
  date: {
    min: '${path} debe ser posterior a ${min}',
    max: '${path} debe ser anterior a ${max}',
  },
  boolean: { isValue: '${path} debe ser ${value}' },
  object: { noUnknown: '${path} tiene campos desconocidos: ${unknown}' },
  array: {
    length: '${path} debe tener ${length} elementos',
    min: '${path} debe tener al menos ${min} elementos',
    max: '${path} debe tener como máximo ${max} elementos',
  },
}
