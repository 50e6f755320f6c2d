export { DeviceName as default } from './DeviceName'
