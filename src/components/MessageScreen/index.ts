export { MessageScreen } from './MessageScreen'
