import { string } from 'yup'
import { localeStrings } from './strings'

export const createDetailsSchema = () => string().label(localeStrings.details).max(300)

export const detailsInput = { style: { minHeight: 140 } }
