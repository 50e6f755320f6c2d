export { PasswordValidation } from './PasswordValidation'
