export { PhoneInputField, type PhoneInputFieldProps } from './PhoneInputField'
