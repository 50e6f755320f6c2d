export { UnreadDot } from './UnreadDot'
