/*
 * Turns a camera's reading into the words, colours and statuses that cards, badges and menus show.
 * The rules accept an undefined device. They mostly rest on one field, the connection, which holds
 * either a state or an event: with "motion" the subtitle is "Unknown", the colour "warning" and
 * the status "motion".
 */
import type { ChipProps } from '@habitra/native-ui'
import type { RingDevice } from '../../utils/ring'
import { common } from '../../utils/strings'

type Device = RingDevice | undefined

const connectionOf = (device: Device) => device?.alerts?.connection

export const ringDeviceTitle = (device: Device) => device?.description

export function ringDeviceSubtitle(device: Device) {
  const connection = connectionOf(device)
  // Also narrows the type, so that the connection can serve as a key of the common texts.
  if (connection !== 'online' && connection !== 'offline') return common.localeStrings.unknown
  const word = common.localeStrings[connection]
  return word.charAt(0).toUpperCase() + word.slice(1)
}

export function ringDeviceSubtitleColor(device: Device): ChipProps['color'] {
  const connection = connectionOf(device)
  if (connection === 'motion' || connection === 'ringing') return 'warning'
  return connection === 'offline' ? 'error' : 'primary'
}

const motionStatus = (device: Device) => (connectionOf(device) === 'motion' ? 'motion' : 'idle')

/** Only a doorbell can ring. */
export const ringDeviceDoorbellStatus = (device: Device) =>
  connectionOf(device) === 'ringing' ? 'ringing' : motionStatus(device)
export const ringDeviceSpotlightStatus = motionStatus
export const ringDeviceFloodlightStatus = motionStatus
export const ringDeviceStickUpStatus = motionStatus

/** Per cent, undefined for a camera without a battery. */
export function ringDeviceBatteryLevel(device: Device) {
  // "85" gives 85 and 0 stays 0; null, undefined and an empty text give NaN.
  const level = Number.parseInt(String(device?.battery_life), 10)
  return Number.isNaN(level) ? undefined : level
}
