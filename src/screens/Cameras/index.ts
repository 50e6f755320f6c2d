export { RingDeviceActivityFeed } from './RingDeviceActivityFeed'
