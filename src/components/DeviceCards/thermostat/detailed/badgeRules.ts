import type { DeviceStatus } from '@habitra/device-kit'
import { localeStrings } from '../strings'
import { getModeText } from './words'

export interface ThermostatBadge {
  status?: DeviceStatus
  /** Inside, as it is shown but without its unit. */
  currentTemp?: string
  mode?: string
  fanMode?: string
  /** Per cent, for a thermostat that runs on batteries. */
  batteryLevel?: number
}

const isShownFor =
  (...statuses: DeviceStatus[]) =>
  ({ status }: Pick<ThermostatBadge, 'status'>) =>
    status !== undefined && statuses.includes(status)

export const shouldShowAdornmentAuto = isShownFor('autoCool', 'autoHeat', 'autoIdle')
export const shouldShowAdornmentCool = isShownFor('cool')
export const shouldShowAdornmentHeat = isShownFor('heat')
export const shouldShowAdornmentEmergencyHeat = isShownFor('emergencyHeat')
export const shouldShowAdornmentOff = isShownFor('off')
export const shouldShowAdornmentPaused = isShownFor('paused')

export const shouldShowAdornmentFan = ({ status, fanMode }: Pick<ThermostatBadge, 'status' | 'fanMode'>) =>
  Boolean(status) && fanMode === 'on'

/** An empty battery counts. */
export const shouldShowAdornmentBattery = ({ batteryLevel }: Pick<ThermostatBadge, 'batteryLevel'>) =>
  batteryLevel !== undefined

/** All that the badge shows, for those who don't see it. */
export function getBadgeLabel(badge: ThermostatBadge) {
  const { status, currentTemp, mode, fanMode = '', batteryLevel = 0 } = badge
  const { formatString, device_offline, device_paused, ...texts } = localeStrings
  const pieces =
    status === 'offline'
      ? [device_offline]
      : [
          status === 'paused' && device_paused,
          currentTemp && formatString(texts.inside_degrees, currentTemp),
          mode && formatString(texts.mode, getModeText(mode)),
          shouldShowAdornmentFan(badge) && formatString(texts.fan_mode, getModeText(fanMode)),
          shouldShowAdornmentBattery(badge) && formatString(texts.battery, batteryLevel),
        ]
  const label = pieces.filter(Boolean).join(', ').toLocaleLowerCase()
  return label.charAt(0).toLocaleUpperCase() + label.slice(1)
}
