import { HONEYWELL_THERMOSTAT, isYaleLock } from '../../utils/troubleshooting'

const fullNames = new Map([
  ['kestrin', 'Corvel SmartHome V3 hub'],
  ['tavro', 'Corvel SmartHome V2 hub'],
  ['tavrolet', 'Tavrlet hub'],
])

/** A hub as analytics names its reboot. */
export const getHubFullName = (model: string | undefined) => fullNames.get(model ?? '')

const boxSyncedNames = new Map([
  ['tavro', 'Tavro'],
  ['tavrolet', 'Tavrolet'],
])

/** A hub as analytics names a reset of its connections. */
export const getBoxSyncedHubName = <Model extends string | undefined>(model: Model) =>
  boxSyncedNames.get(model ?? '') ?? model

/** The maker, as residents know the device. */
export function getDeviceFriendlyModel(model: string | undefined, type: string | undefined) {
  if (isYaleLock(model)) return 'Yale'
  if (model === HONEYWELL_THERMOSTAT) return 'Honeywell'
  return type === 'sensor_notification' ? 'Sensor' : undefined
}
