export { fetchDeviceConfigurationParameters } from './api'
export { getDisplayScale, getTemperatureScale } from './temperatureScale'
export { ConfigurationType, type DeviceConfigurationParameter, type SettingName } from './types'
