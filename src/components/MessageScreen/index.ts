export { MessageScreen } from './MessageScreen'
export { RetryScreen } from './RetryScreen'
