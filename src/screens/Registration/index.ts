export { RegistrationStack } from './RegistrationStack'
