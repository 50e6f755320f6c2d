export { BroadcastMessage } from './BroadcastMessage'
