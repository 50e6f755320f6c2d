export { DeviceGone } from './DeviceGone'
export { InlineRetry } from './InlineRetry'
export { MessageScreen } from './MessageScreen'
export { RetryScreen } from './RetryScreen'
