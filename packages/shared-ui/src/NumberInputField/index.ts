export { NumberInputField, type NumberInputFieldProps } from './NumberInputField'
