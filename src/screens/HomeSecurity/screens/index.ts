export { SecurityAlert } from './SecurityAlert'
export { SecuritySettings } from './SecuritySettings'
