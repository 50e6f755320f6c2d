import { toDeviceKind, type DeviceRecord, type DeviceUIType } from '@habitra/device-kit'
import type { Hub } from '../hubs'

/** Per cent; a lower level is low. */
const MIN_BATTERY_LEVEL = 30

/** A level that isn't known is not low, nor is that of a device on mains power. */
export const isBatteryLow = ({
  battery_powered,
  battery_level,
}: Partial<Pick<DeviceRecord, 'battery_powered' | 'battery_level'>>) =>
  battery_powered === true && typeof battery_level === 'number' && battery_level < MIN_BATTERY_LEVEL

/** Whether the app can find out with the resident why the device doesn't answer. */
export function canTroubleshootDevice({
  type,
  attributes,
  model,
}: Pick<DeviceRecord, 'type' | 'attributes' | 'model'>): boolean {
  switch (findTests(type, attributes)) {
    case 'sensor':
      return true
    case 'lock':
      return isYaleLock(model)
    case 'thermostat':
      return model === HONEYWELL_THERMOSTAT
    case null:
      return false
  }
}

export const HONEYWELL_THERMOSTAT = 'TH6320ZW2003'
export const isYaleLock = (model: string | undefined) => /YRD/i.test(model ?? '')

const troubleshootableHubs = ['tavro', 'tavrolet', 'kestrin', 'wrenlet', 'meldor', 'lorikin']

export const canTroubleshootHub = (hub: Pick<Hub, 'id' | 'model'> | null | undefined) =>
  Boolean(hub?.id) && troubleshootableHubs.includes(hub?.model ?? '')

/** The tests that the app has for a device, null for none. `warning` is that of `findKind`. */
export function findTests(...device: Parameters<typeof findKind>) {
  const kind = findKind(...device)
  return kind ? tests[kind] : null
}

const tests: Record<DeviceUIType, 'lock' | 'sensor' | 'thermostat' | null> = {
  contactSensor: 'sensor',
  dimmer: null,
  flowSensor: null,
  garageDoor: null,
  leakSensor: null,
  lock: 'lock',
  motionSensor: 'sensor',
  repeater: null,
  shades: null,
  siren: null,
  switch: null,
  thermostat: 'thermostat',
}

/** Undefined for a device that the app doesn't know; `warning` tells the console what that has prevented. */
export function findKind(type: string | null | undefined, attributes: DeviceRecord['attributes'], warning?: string) {
  const kind = type ? toDeviceKind(type, attributes) : undefined
  if (type && !kind && warning) console.warn(`${warning} ${type}`)
  return kind
}
