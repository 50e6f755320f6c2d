export { AccessPass } from './AccessPass'
