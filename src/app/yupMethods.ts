import { yupDate, yupPhone, yupTime } from '@habitra/utils/schemas'
import { addMethod, setLocale, string, type ISchema } from 'yup'
import { getYupLocale } from '../utils/yupLocale'

/** The rules "phone", "date" and "time" of text schemas, and messages in the app's language. */
export function addYupMethods() {
  setLocale(getYupLocale())
  addMethod<ISchema<unknown>>(string, 'phone', yupPhone)
  addMethod<ISchema<unknown>>(string, 'date', yupDate)
  addMethod<ISchema<unknown>>(string, 'time', yupTime)
}
