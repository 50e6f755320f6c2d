import { toDevice } from '@habitra/device-kit/fixtures'
import {
  canTroubleshootDevice,
  canTroubleshootHub,
  getHubPostRebootScreen,
  getInitialTroubleshootScreen,
  getLockStatusTestNextScreen,
} from '.'

const lock = toDevice('entry_control', {}, { model: 'yrd256' })
const thermostat = toDevice('thermostat', {}, { model: 'TH6320ZW2003', battery_powered: true })
const contact = toDevice('sensor_notification', { contact: 'false' })
const leak = toDevice('sensor_notification', { leak: 'false' })
const unknown = toDevice('window_opener', {})

test.each([
  ['a lock of the right maker, in any letter case', lock, true],
  ['another lock', { ...lock, model: undefined }, false],
  ['a thermostat', thermostat, true],
  ['another thermostat', { ...thermostat, model: 'TH6320' }, false],
  ['a door sensor', contact, true],
  ['a leak sensor', leak, false],
  ['a device that the app does not know', unknown, false],
])('%s has tests or not', (_what, device, canBeTested) => {
  expect(canTroubleshootDevice(device)).toBe(canBeTested)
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
