export { IntlPhoneInputField } from './IntlPhoneInputField'
export type { IntlPhoneInputFieldProps } from './types'
