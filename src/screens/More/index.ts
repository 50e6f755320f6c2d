export { MoreStack } from './MoreStack'
