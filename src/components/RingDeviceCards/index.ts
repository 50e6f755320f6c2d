export { default as RingDeviceBadge } from './RingDeviceBadge'
export { RingDeviceCard } from './RingDeviceCard'
export { RingDeviceCardItem } from './RingDeviceCardItem'
export * from './status'
