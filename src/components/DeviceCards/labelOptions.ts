import type { DeviceLabels, DeviceStateOptions, DeviceUIType } from '@habitra/device-kit'
import { common, device } from '../../utils/strings'

type TextKey = keyof typeof device.english | 'close' | 'troubleshoot'
/** The text of each status word or action that the device kit knows. */
type Texts = Record<string, TextKey>

const anyStatus: Texts = {
  error: 'error',
  loading: 'loading',
  offline: 'offline',
  occupied: 'occupied',
  paused: 'paused',
  unknown: 'unknown',
}
const anyAction: Texts = { troubleshoot: 'troubleshoot', useOffline: 'use_offline' }

/** The app's texts for one kind of device, in the language of the moment. What they leave out the kit says itself. */
const labelsOf = (kind: DeviceUIType, status: Texts, action: Texts = {}): DeviceStateOptions => ({
  get labels() {
    return { [kind]: { status: read({ ...anyStatus, ...status }), action: read({ ...anyAction, ...action }) } }
  },
})

const read = (texts: Texts): NonNullable<DeviceLabels['action']> =>
  Object.fromEntries(Object.entries(texts).map(([entry, key]) => [entry, getText(key)]))

/** A text about a level or a temperature takes its value. */
function getText(key: TextKey) {
  const text = key === 'close' || key === 'troubleshoot' ? common.localeStrings[key] : device.localeStrings[key]
  return text.includes('{0}') ? (value: number | string) => common.localeStrings.formatString(text, value) : text
}

const levels: Texts = { setTo: 'set_to', settingTo: 'setting_to' }
const turning: Texts = { on: 'on', off: 'off', turningOn: 'turning_on', turningOff: 'turning_off' }
const moving: Texts = { opening: 'opening', closing: 'closing' }

export const ContactSensorOptions = labelsOf('contactSensor', { contact: 'no_activity', noContact: 'contact_broken' })

export const DimmerOptions = labelsOf(
  'dimmer',
  { ...turning, ...levels },
  { on: 'on', off: 'off', presets: 'presets', close: 'close' },
)

export const FlowSensorOptions = labelsOf(
  'flowSensor',
  {
    ...moving,
    leakClosed: 'leak_closed',
    leakOpen: 'leak_open',
    noLeakClosed: 'no_leak_closed',
    noLeakOpen: 'no_leak_open',
  },
  { open: 'open', close: 'close' },
)

export const GarageDoorOptions = labelsOf(
  'garageDoor',
  { ...moving, open: 'open', closed: 'closed' },
  { open: 'open', close: 'close' },
)

export const LeakSensorOptions = labelsOf('leakSensor', { leak: 'leak_detected', noLeak: 'no_activity' })

export const LockOptions = labelsOf(
  'lock',
  {
    locked: 'locked',
    unlocked: 'unlocked',
    jammed: 'jammed',
    tampered: 'tampered',
    locking: 'locking',
    unlocking: 'unlocking',
  },
  { lock: 'lock', unlock: 'unlock' },
)

export const MotionSensorOptions = labelsOf('motionSensor', { motion: 'motion_detected', noMotion: 'no_activity' })

export const RepeaterOptions = labelsOf('repeater', { alert: 'alert', noAlert: 'no_alert' })

export const ShadesOptions = labelsOf(
  'shades',
  { ...levels, closed: 'closed', closing: 'closing' },
  { open: 'open', presets: 'presets', close: 'close' },
)

export const SirenOptions = labelsOf('siren', { on: 'siren_on', off: 'siren_off' })

export const SwitchOptions = labelsOf('switch', turning, { on: 'on', off: 'off' })

export const ThermostatOptions = labelsOf(
  'thermostat',
  {
    autoCool: 'auto_cool',
    autoHeat: 'auto_heat',
    autoIdle: 'auto_idle',
    cool: 'cool',
    heat: 'heat',
    off: 'off',
    fan: 'fan',
    idle: 'idle',
    emergencyHeat: 'emergency_heat',
    fanOn: 'fan_on',
    fanOff: 'fan_off',
    coolingTo: 'cooling_to',
    heatingTo: 'heating_to',
    emergencyHeatingTo: 'emergency_heating_to',
    humidity: 'percent_humidity',
    inside: 'inside',
    enablingAwayMode: 'enabling_away_mode',
    disablingAwayMode: 'disabling_away_mode',
  },
  {
    auto: 'auto',
    away: 'away',
    cool: 'cool',
    heat: 'heat',
    off: 'off',
    on: 'on',
    fan: 'fan',
    fanMode: 'fan_mode',
    mode: 'mode',
    close: 'close',
    configureAway: 'configure_away',
    disableAway: 'disable_away',
    increment: 'increment_setpoint',
    decrement: 'decrement_setpoint',
    variantCool: 'variant_cool',
    variantHeat: 'variant_heat',
  },
)

export const labelOptions: Record<DeviceUIType, DeviceStateOptions> = {
  contactSensor: ContactSensorOptions,
  dimmer: DimmerOptions,
  flowSensor: FlowSensorOptions,
  garageDoor: GarageDoorOptions,
  leakSensor: LeakSensorOptions,
  lock: LockOptions,
  motionSensor: MotionSensorOptions,
  repeater: RepeaterOptions,
  shades: ShadesOptions,
  siren: SirenOptions,
  switch: SwitchOptions,
  thermostat: ThermostatOptions,
}
