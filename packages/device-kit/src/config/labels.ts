import type { DeviceUIType } from '../utils/deviceType'
import { mergeDefined } from '../utils/mergeDefined'

type Value = number | string

export const deviceStatusLabelMapBase = {
  error: 'Error',
  loading: 'Loading...',
  offline: 'Offline',
  occupied: 'Occupied',
  paused: 'Paused',
  unknown: 'Unknown',
}

const offlineActions = { troubleshoot: 'Troubleshoot', useOffline: 'Use Offline' }

const levelTexts = {
  setTo: (level: Value) => `Set to ${level}%`,
  settingTo: (level: Value) => `Setting to ${level}%...`,
}

export const contactSensorStatusLabelMapBase = {
  ...deviceStatusLabelMapBase,
  contact: 'No Activity',
  noContact: 'Contact Broken',
}
export const contactSensorStatusLabelMap = contactSensorStatusLabelMapBase
export const contactSensorActionLabelMap = offlineActions

export const dimmerStatusLabelMapBase = { ...deviceStatusLabelMapBase, on: 'On', off: 'Off' }
export const dimmerStatusLabelMap = {
  ...dimmerStatusLabelMapBase,
  ...levelTexts,
  turningOff: 'Turning off...',
  turningOn: 'Turning on...',
}
export const dimmerActionLabelMap = { ...offlineActions, close: 'Close', off: 'Off', on: 'On', presets: 'Presets' }

export const flowSensorStatusLabelMapBase = {
  ...deviceStatusLabelMapBase,
  leakClosed: 'Closed, Leak Detected',
  leakOpen: 'Opened, Leak Detected',
  noLeakClosed: 'Closed',
  noLeakOpen: 'Opened',
}
export const flowSensorStatusLabelMap = {
  ...flowSensorStatusLabelMapBase,
  opening: 'Opening...',
  closing: 'Closing...',
}
export const flowSensorActionLabelMap = { ...offlineActions, close: 'Close', open: 'Open' }

export const garageDoorStatusLabelMapBase = { ...deviceStatusLabelMapBase, closed: 'Closed', open: 'Open' }
export const garageDoorStatusLabelMap = {
  ...garageDoorStatusLabelMapBase,
  closing: 'Closing...',
  opening: 'Opening...',
}
export const garageDoorActionLabelMap = { ...offlineActions, close: 'Close', open: 'Open' }

export const leakSensorStatusLabelMapBase = {
  ...deviceStatusLabelMapBase,
  leak: 'Leak Detected',
  noLeak: 'No Activity',
}
export const leakSensorStatusLabelMap = leakSensorStatusLabelMapBase
export const leakSensorActionLabelMap = offlineActions

export const lockStatusLabelMapBase = {
  ...deviceStatusLabelMapBase,
  locked: 'Locked',
  jammed: 'Jammed',
  tampered: 'Tampered',
  unlocked: 'Unlocked',
}
export const lockStatusLabelMap = { ...lockStatusLabelMapBase, locking: 'Locking...', unlocking: 'Unlocking...' }
export const lockActionLabelMap = { ...offlineActions, lock: 'Lock', unlock: 'Unlock' }

export const motionSensorStatusLabelMapBase = {
  ...deviceStatusLabelMapBase,
  motion: 'Motion Detected',
  noMotion: 'No Activity',
}
export const motionSensorStatusLabelMap = motionSensorStatusLabelMapBase
export const motionSensorActionLabelMap = offlineActions

export const repeaterStatusLabelMapBase = { ...deviceStatusLabelMapBase, alert: 'Alert', noAlert: 'No Alert' }
export const repeaterStatusLabelMap = repeaterStatusLabelMapBase
export const repeaterActionLabelMap = offlineActions

export const shadesStatusLabelMapBase = {
  ...deviceStatusLabelMapBase,
  closed: 'Closed',
  open25: 'Open25',
  open50: 'Open50',
  open75: 'Open75',
  open100: 'Open100',
}
export const shadesStatusLabelMap = { ...shadesStatusLabelMapBase, ...levelTexts, closing: 'Closing...' }
export const shadesActionLabelMap = { ...offlineActions, close: 'Close', open: 'Open', presets: 'Presets' }

export const sirenStatusLabelMapBase = { ...deviceStatusLabelMapBase, on: 'Siren On', off: 'No Activity' }
export const sirenStatusLabelMap = sirenStatusLabelMapBase
export const sirenActionLabelMap = offlineActions

export const switchStatusLabelMapBase = { ...deviceStatusLabelMapBase, on: 'On', off: 'Off' }
export const switchStatusLabelMap = {
  ...switchStatusLabelMapBase,
  turningOff: 'Turning Off...',
  turningOn: 'Turning On...',
}
export const switchActionLabelMap = { ...offlineActions, off: 'Off', on: 'On' }

export const thermostatStatusLabelMapBase = {
  ...deviceStatusLabelMapBase,
  autoCool: 'AutoCool',
  autoHeat: 'AutoHeat',
  autoIdle: 'AutoIdle',
  cool: 'Cool',
  fan: 'Fan',
  heat: 'Heat',
  off: 'Off',
  emergencyHeat: 'Emergency Heat',
}
export const thermostatStatusLabelMap = {
  ...thermostatStatusLabelMapBase,
  coolingTo: (setpoint: Value) => `Cooling to ${setpoint}`,
  heatingTo: (setpoint: Value) => `Heating to ${setpoint}`,
  emergencyHeatingTo: (setpoint: Value) => `Emergency Heating to ${setpoint}`,
  humidity: (percent: Value) => `Humidity ${percent}%`,
  inside: (temperature: Value) => `Inside ${temperature}`,
  idle: 'Idle',
  fanOn: 'Fan On',
  fanOff: 'Fan Off',
  enablingAwayMode: 'Enabling Away Mode...',
  disablingAwayMode: 'Disabling Away Mode...',
}
export const thermostatActionLabelMap = {
  ...offlineActions,
  auto: 'Auto',
  away: 'Away',
  close: 'Close',
  cool: 'Cool',
  configureAway: 'Configure Away',
  disableAway: 'Disable Away',
  fan: 'Fan',
  fanMode: 'Fan Mode',
  heat: 'Heat',
  mode: 'Mode',
  off: 'Off',
  on: 'On',
  increment: (variant: Value) => `increment ${variant} setpoint`,
  decrement: (variant: Value) => `decrement ${variant} setpoint`,
  variantCool: 'cool',
  variantHeat: 'heat',
}

/** The kit's own texts. Hosts lay theirs over them, key by key. */
export const deviceLabels = {
  contactSensor: { action: contactSensorActionLabelMap, status: contactSensorStatusLabelMap },
  dimmer: { action: dimmerActionLabelMap, status: dimmerStatusLabelMap },
  flowSensor: { action: flowSensorActionLabelMap, status: flowSensorStatusLabelMap },
  garageDoor: { action: garageDoorActionLabelMap, status: garageDoorStatusLabelMap },
  leakSensor: { action: leakSensorActionLabelMap, status: leakSensorStatusLabelMap },
  lock: { action: lockActionLabelMap, status: lockStatusLabelMap },
  motionSensor: { action: motionSensorActionLabelMap, status: motionSensorStatusLabelMap },
  repeater: { action: repeaterActionLabelMap, status: repeaterStatusLabelMap },
  shades: { action: shadesActionLabelMap, status: shadesStatusLabelMap },
  siren: { action: sirenActionLabelMap, status: sirenStatusLabelMap },
  switch: { action: switchActionLabelMap, status: switchStatusLabelMap },
  thermostat: { action: thermostatActionLabelMap, status: thermostatStatusLabelMap },
} satisfies Record<DeviceUIType, DeviceLabels>

export type DeviceOfflineLabels = { title: string; body: string }

type LabelMap = { [key: string]: string | ((value: Value) => string) | null | undefined }

/** Fixed texts in place of what the card would say: null says nothing at all. */
type StatusLabelMap = LabelMap & { subtitle?: string | null; title?: string | null }

/** The texts of one kind, by status word and by action, and the help that a card offers while its device is offline. */
export type DeviceLabels = { status?: StatusLabelMap; action?: LabelMap; offline?: DeviceOfflineLabels }

export type DeviceLabelsByKind = Partial<Record<DeviceUIType, DeviceLabels>>

export type MergedDeviceLabels = DeviceLabels & { status: StatusLabelMap; action: LabelMap }

/** Later texts win key by key; offline help is taken whole. */
export const mergeDeviceLabels = (...layers: (DeviceLabels | undefined)[]): MergedDeviceLabels => ({
  status: mergeDefined<StatusLabelMap>(...layers.map((layer) => layer?.status)),
  action: mergeDefined<LabelMap>(...layers.map((layer) => layer?.action)),
  offline: layers.findLast((layer) => layer?.offline)?.offline,
})

/** A text of a merged map; those about a level or a temperature take its value. */
export function getDeviceText(labels: LabelMap, key: string, value: Value = '') {
  const text = labels[key]
  return typeof text === 'function' ? text(value) : (text ?? '')
}

/** What the host has fixed, null for nothing at all; else the given text. */
export const getDeviceSubtitle = ({ status }: MergedDeviceLabels, text: string) =>
  status.subtitle === undefined ? text : status.subtitle
