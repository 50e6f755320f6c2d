import type { DeviceRecord } from '@habitra/device-kit'
import { outcomeTypes } from '../../../utils/deviceOutcomes'

/** By the device's type on the platform. */
export const DEVICE_ACCESS_TYPES = ['entry_control']
export const DEVICE_AWAY_MODE_TYPES = ['thermostat']
export const DEVICE_SCHEDULE_TYPES = outcomeTypes

export const getShouldHaveSchedule = ({ type }: DeviceRecord) => DEVICE_SCHEDULE_TYPES.includes(type)
export const getShouldHaveAwayMode = ({ type }: DeviceRecord) => DEVICE_AWAY_MODE_TYPES.includes(type)
export const getShouldHaveAccess = ({ type }: DeviceRecord) => DEVICE_ACCESS_TYPES.includes(type)
export const getShouldHaveEditWidget = ({ type }: DeviceRecord) => type === 'thermostat'

/** A thermostat with settings of its own, or one that can heat in an emergency. */
export const getShouldHaveDeviceSettings = ({ type, configuration, model }: DeviceRecord) =>
  type === 'thermostat' && (configuration.length > 0 || Boolean(model?.includes('TH6320ZW2')))

export const getDeviceTypeForAnalytics = (type: string) =>
  ({ entry_control: 'lock', switch_multilevel: 'dimmer' })[type] ?? type
