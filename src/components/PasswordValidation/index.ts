export { PasswordRules, PasswordValidation } from './PasswordValidation'
