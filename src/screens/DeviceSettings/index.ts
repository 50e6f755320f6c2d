export { DeviceSettingStack } from './DeviceSettingStack'
