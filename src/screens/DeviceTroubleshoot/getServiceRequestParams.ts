/*
 * Turns a device and the test it failed into the opening text of a service request. The device's
 * kind picks a table, the screen picks an entry in it and, where the entry has two versions, the
 * online state picks one. The device's name is then put into the sentence. If no entry fits, the
 * text is empty and a report goes out, so the resident can still go on.
 */
import { findDeviceType, type DeviceRecord } from '@habitra/device-kit'
import { crashReporting } from '../../bridges/crashReporting'
import type { TroubleshootRoutes } from '../../components/navigation'

type TestRoute = keyof TroubleshootRoutes

/** What the form of a new service request starts with. */
interface TroubleshootServiceRequestParams {
  /**
   * Empty if no sentence fits the device and screen.
   */
  objective_text: string
  from_troubleshooting: true
}

/** Tells the staff of a device's home what the test `screen` has shown. They read English. */
export function getServiceRequestParams(device: DeviceRecord, screen: TestRoute): TroubleshootServiceRequestParams {
  const kind = findDeviceType(device)
  // An unknown kind skips the lookup. A missing `online` counts as offline.
  const text = kind && getFinding(kind, screen, Boolean(device.online))
  if (!text) {
    // Holds `online` as the record has it, so a missing state can be told from `false`. The
    // device's name is left out.
    const found = `{ type: ${kind}, screen: ${screen}, online: ${device.online} }`
    crashReporting.captureMessage(
      `Could not generate description for service request from troubleshooting flow: ${found}`,
    )
  }
  // The replacement is a function because a name is free text: in a plain string, `$&` would be
  // read as a pattern and put `{name}` back. Only the first slot is filled, so a sentence may hold
  // just one.
  return { objective_text: text?.replace('{name}', () => `"${device.name}"`) ?? '', from_troubleshooting: true }
}

/**
 * A plain string serves both states; an object has one sentence for each.
 */
type Findings = Partial<Record<TestRoute, string | { online: string; offline: string }>>

/**
 * For a lock, `TroubleshootLockStatusTest` and `false` this gives the offline sentence. For an
 * entry that is a plain string `online` makes no difference.
 */
function getFinding(kind: string, screen: TestRoute, online: boolean) {
  const finding = findings[kind]?.[screen]
  return typeof finding === 'object' ? finding[online ? 'online' : 'offline'] : finding
}

/**
 * Four kinds of sensor share this object, so a change of words reaches them all. It must stand
 * above `findings`, which reads it while the module loads.
 */
const sensor: Findings = {
  TroubleshootSensorPhysicalTest: {
    online:
      'The sensor {name} appears to be online. I am able to physically trigger the sensor but the app does not update.',
    offline:
      'The sensor {name} appears to be offline. I am able to physically trigger the sensor but the app does not update.',
  },
  TroubleshootLowBatteryError: 'The sensor {name} appears to be online and reports that the battery level is low.',
  TroubleshootSensorBatteryTest:
    'The sensor {name} appears to be online. The app does not show that the battery level is low, but the sensor needs a new battery.',
}

/**
 * The keys must match what `findDeviceType` returns. They are typed as any string, so the compiler
 * won't catch a misspelt kind, though it does catch a misspelt screen.
 */
const findings: Partial<Record<string, Findings>> = {
  lock: {
    TroubleshootLockStatusTest: {
      online:
        'The lock {name} appears to be online. When I use the controls in the app to lock or unlock, the device does not respond to the command. Also, if I physically manipulate the lock, the app icon does not update to indicate the state change.',
      offline:
        'The lock {name} appears to be offline. If I physically manipulate the lock, the icon does not update in the app.',
    },
    TroubleshootLowBatteryError: 'The lock {name} appears to be online and reports that the battery level is low.',
    TroubleshootLockJammedError: 'The lock {name} appears to be online and reports that it is jammed.',
    TroubleshootLockPhysicalTest:
      'The lock {name} appears to be online. It does not seem to be jammed, but I am not able to physically lock or unlock my door.',
  },
  thermostat: {
    TroubleshootThermostatPhysicalTest: {
      online:
        'The thermostat {name} appears to be online. When I physically adjust my thermostat, my HVAC system does not respond to the commands.',
      offline:
        'The thermostat {name} appears to be offline. When I physically adjust my thermostat, my HVAC unit does not respond.',
    },
    TroubleshootLowBatteryError:
      'The thermostat {name} appears to be online and reports that the battery level is low.',
    TroubleshootThermostatBatteryTest:
      'The thermostat {name} appears to be online. The app does not show that the battery level is low, but the physical thermostat shows a low battery alert.',
  },
  contactSensor: sensor,
  flowSensor: sensor,
  leakSensor: sensor,
  motionSensor: sensor,
}
