export { UnreadDot } from './UnreadDot'
export { UnreadMark } from './UnreadMark'
