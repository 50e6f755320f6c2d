import type { DeviceRecord } from '@habitra/device-kit'
import { findTests, isBatteryLow } from './devices'

type TestedDevice = Pick<DeviceRecord, 'type' | 'attributes'>
type DeviceState = Partial<Pick<DeviceRecord, 'online' | 'battery_level' | 'battery_powered'>>

/** Where the tests of a device begin. */
export function getInitialTroubleshootScreen({ type, attributes, ...state }: TestedDevice & DeviceState) {
  switch (findTests(type, attributes, 'Failed to find troubleshoot screen')) {
    case 'lock':
      return state.online ? 'TroubleshootLockControlsTest' : 'TroubleshootLockStatusTest'
    case 'thermostat':
      if (!state.online) return 'TroubleshootThermostatPhysicalTest'
      return isBatteryLow(state) ? 'TroubleshootLowBatteryError' : 'TroubleshootThermostatBatteryTest'
    case 'sensor':
      if (!state.online) return 'TroubleshootSensorPhysicalTest'
      return isBatteryLow(state) ? 'TroubleshootLowBatteryError' : 'TroubleshootSensorBatteryTest'
    case null:
      return 'TroubleshootCantFixError'
  }
}

/** Where a lock goes whose picture in the app follows the door. `activity` is what it has done lately. */
export function getLockStatusTestNextScreen(
  lock: DeviceState | null | undefined,
  activity: readonly { type: string }[] = [],
) {
  if (!lock?.online) return 'TroubleshootHubReboot'
  if (isBatteryLow(lock)) return 'TroubleshootLowBatteryError'
  return activity.some(({ type }) => type === 'jammed') ? 'TroubleshootLockJammedError' : 'TroubleshootLockSoundTest'
}

/** The test of a device whose hub is back from a reboot. */
export const getHubPostRebootScreen = (type?: string | null, attributes?: DeviceRecord['attributes']) =>
  getRebootTest(findTests(type, attributes, 'Failed to get hub loading next screen'))

/** The test of a device whose connection to the hub was reset. */
export const getHubPostBoxSyncScreen = (type?: string | null, attributes?: DeviceRecord['attributes']) =>
  getRebootTest(findTests(type, attributes, 'Failed to get hub box sync loading next screen'))

function getRebootTest(tests: ReturnType<typeof findTests>) {
  switch (tests) {
    case 'lock':
      return 'TroubleshootLockRebootTest'
    case 'thermostat':
      return 'TroubleshootThermostatRebootTest'
    case 'sensor':
      return 'TroubleshootSensorRebootTest'
    case null:
      return 'TroubleshootCantFixError'
  }
}
