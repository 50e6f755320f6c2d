import { toDevice } from '@habitra/device-kit/fixtures'
import {
  canTroubleshootDevice,
  canTroubleshootHub,
  getDeviceFriendlyModel,
  getHubPostRebootScreen,
  getHubRebootProgressType,
  getInitialTroubleshootScreen,
  getLockStatusTestNextScreen,
  getPercentWaited,
} from '.'

const lock = toDevice('entry_control', {}, { model: 'yrd256' })
const thermostat = toDevice('thermostat', {}, { model: 'TH6320ZW2003', battery_powered: true })
const contact = toDevice('sensor_notification', { contact: 'false' })
const leak = toDevice('sensor_notification', { leak: 'false' })
const unknown = toDevice('window_opener', {})

test.each([
  ['a lock of the right maker, in any letter case', lock, true, 'Yale'],
  ['another lock', { ...lock, model: undefined }, false, undefined],
  ['a thermostat', thermostat, true, 'Honeywell'],
  ['another thermostat', { ...thermostat, model: 'TH6320' }, false, undefined],
  ['a door sensor', contact, true, 'Sensor'],
  ['a leak sensor', leak, false, 'Sensor'],
  ['a device that the app does not know', unknown, false, undefined],
])('%s has tests or not, and the name of its maker', (_what, device, canBeTested, maker) => {
  expect(canTroubleshootDevice(device)).toBe(canBeTested)
  expect(getDeviceFriendlyModel(device.model, device.type)).toBe(maker)
})

test('only some hubs can be helped', () => {
  expect(canTroubleshootHub({ id: 1, model: 'lorikin' })).toBe(true)
  for (const hub of [undefined, { id: 0, model: 'tavro' }, { id: 1, model: 'virtual' }, { id: 1, model: 'Tavro' }])
    expect(canTroubleshootHub(hub)).toBe(false)
})

test('tests begin where the state of the device asks for it', () => {
  const offline = { online: false, battery_level: 5 }
  const cases = [
    [lock, 'TroubleshootLockControlsTest'],
    [{ ...lock, ...offline }, 'TroubleshootLockStatusTest'],
    [{ ...thermostat, ...offline }, 'TroubleshootThermostatPhysicalTest'],
    [{ ...thermostat, battery_level: 29 }, 'TroubleshootLowBatteryError'],
    [{ ...thermostat, battery_level: 30 }, 'TroubleshootThermostatBatteryTest'],
    // Nobody changes the batteries of a device that has none, or whose level isn't known.
    [{ ...thermostat, battery_level: 0, battery_powered: false }, 'TroubleshootThermostatBatteryTest'],
    [{ ...thermostat, battery_level: null }, 'TroubleshootThermostatBatteryTest'],
    [{ ...contact, ...offline }, 'TroubleshootSensorPhysicalTest'],
    [contact, 'TroubleshootSensorBatteryTest'],
    [leak, 'TroubleshootCantFixError'],
  ] as const
  for (const [device, name] of cases) expect(getInitialTroubleshootScreen(device)).toBe(name)
})

test('a device that the app does not know ends every way, and the console hears of it', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  expect(getInitialTroubleshootScreen(unknown)).toBe('TroubleshootCantFixError')
  expect(getHubPostRebootScreen('window_opener')).toBe('TroubleshootCantFixError')
  expect(warn.mock.calls).toEqual([
    ['Failed to find troubleshoot screen window_opener'],
    ['Failed to get hub loading next screen window_opener'],
  ])
  expect(getHubPostRebootScreen(undefined)).toBe('TroubleshootCantFixError')
  expect(getHubPostRebootScreen(contact.type, contact.attributes)).toBe('TroubleshootSensorRebootTest')
  warn.mockRestore()
})

test('a lock whose picture follows the door is asked about its hub, its battery and its jams, in this order', () => {
  const jams = [{ type: 'locked' }, { type: 'jammed' }]
  const weak = { ...lock, battery_powered: true, battery_level: 20 }
  const cases = [
    [{ ...weak, online: false }, jams, 'TroubleshootHubReboot'],
    [undefined, undefined, 'TroubleshootHubReboot'],
    [weak, jams, 'TroubleshootLowBatteryError'],
    [lock, jams, 'TroubleshootLockJammedError'],
    [lock, undefined, 'TroubleshootLockSoundTest'],
  ] as const
  for (const [device, activity, name] of cases) expect(getLockStatusTestNextScreen(device, activity)).toBe(name)
})

test.each([
  [-5000, 0],
  [2999, 0],
  [3000, 1],
  [299_999, 99],
  [400_000, 100],
])('after %i ms of five minutes %i %% are over', (diffMilliseconds, progress) => {
  const start = new Date('2025-03-04T21:05:00.000Z')
  const waited = getPercentWaited(start.toISOString(), start.getTime() + diffMilliseconds, 300_000)
  expect(waited).toEqual({ progress, diffMilliseconds })
})

test.each([
  ['never went offline', { diffMilliseconds: 120_000, isOnline: true }, 'FAILED_TO_START_REBOOT'],
  ['still has a moment to go offline', { diffMilliseconds: 119_999, isOnline: true }, 'REBOOTING'],
  ['may have gone offline unseen', { diffMilliseconds: 120_000, isOnline: true, isReturning: true }, 'REBOOTING'],
  ['is back', { isOnline: true, offlineTime: '2025-03-04T21:06:00.000Z' }, 'FINISHED'],
  ['is not back yet', { isOnline: false, progress: 99 }, 'REBOOTING'],
  ['has had its time', { isOnline: false, progress: 100 }, 'FINISHED'],
] as const)('a hub that %s', (_what, changes, type) => {
  const reboot = { diffMilliseconds: 60_000, maxTimeToStartReboot: 120_000, progress: 20, ...changes }
  expect(getHubRebootProgressType(reboot)).toBe(type)
})
