/*
 * Checks how the readings of a device become one status word. A table gives the converters a few
 * named readings as text and compares the word that comes back. Two further tests cover what the
 * table leaves out: the repeater, which needs limits beside its readings, and the order in which
 * the shared checks come before a kind's own words.
 */
import { toAttributes } from '@habitra/device-kit/fixtures'
import * as converters from './status'

const {
  deviceContactSensorAttributesToStatus: contactSensor,
  deviceDimmerAttributesToStatus: dimmer,
  deviceFlowSensorAttributesToStatus: valve,
  deviceGarageDoorAttributesToStatus: garageDoor,
  deviceLeakSensorAttributesToStatus: leakSensor,
  deviceLockAttributesToStatus: lock,
  deviceMotionSensorAttributesToStatus: motionSensor,
  deviceRepeaterAttributesToStatus: repeater,
  deviceShadesAttributesToStatus: shades,
  deviceSirenAttributesToStatus: siren,
  deviceSwitchAttributesToStatus: lightSwitch,
} = converters

/**
 * The lock converter takes levels 0, 1 and 2 of this notice as a jam. Its pattern is anchored at
 * the end, so LEVEL_10 in the table below doesn't pass for LEVEL_1.
 */
const jam = 'ALARM_TYPE_9_LEVEL_1'

/**
 * Without `isOnline` a converter answers 'offline' before it looks at a reading, so the cases
 * spread this in. `as const` keeps the scale a literal; a plain string wouldn't fit the
 * converters' input.
 */
const online = { isOnline: true, temperatureScale: 'fahrenheit' } as const

// An empty level has to count as no reading: Number('') is 0 and would come out as 'closed'. 'abc'
// becomes NaN, which fails every comparison and would fall through to 'open100' without the
// converter's own check.
test.each([
  ['a lock', lock, { locked: 'true' }, 'locked'],
  ['a lock', lock, { locked: 'false' }, 'unlocked'],
  ['a jam outweighs the last state', lock, { locked: 'true', notifications: jam }, 'jammed'],
  ['other notices of a lock do not', lock, { locked: 'true', notifications: 'ALARM_TYPE_9_LEVEL_10' }, 'locked'],
  ['only exact words count', lock, { locked: 'True' }, 'unknown'],
  ['a lock that was never read', lock, { locked: null }, 'unknown'],
  ['a garage door', garageDoor, { open: 'true' }, 'open'],
  ['a garage door', garageDoor, { open: 'false' }, 'closed'],
  ['a switch', lightSwitch, { on: 'true' }, 'on'],
  ['a siren', siren, { siren_active: 'true' }, 'on'],
  ['a broken contact is an open door', contactSensor, { contact_broken: 'true' }, 'noContact'],
  ['a closed door', contactSensor, { contact_broken: 'false' }, 'contact'],
  ['a leak', leakSensor, { leak: 'true' }, 'leak'],
  ['movement', motionSensor, { motion_binary: 'true' }, 'motion'],
  ['a dark dimmer', dimmer, { level: '0' }, 'off'],
  ['a dim one is on', dimmer, { level: '0.5' }, 'on'],
  ['no such level', dimmer, { level: '101' }, 'unknown'],
  ['shades down', shades, { level: '0' }, 'closed'],
  ['the first band ends at 49', shades, { level: '49' }, 'open25'],
  ['the second starts at 50', shades, { level: '50' }, 'open50'],
  ['and ends at 74', shades, { level: '74' }, 'open50'],
  ['the third ends at 99', shades, { level: '99' }, 'open75'],
  ['shades up', shades, { level: '100' }, 'open100'],
  ['no reading of the shades', shades, { level: '' }, 'unknown'],
  ['shades whose level is no number', shades, { level: 'abc' }, 'unknown'],
  ['a valve needs both readings', valve, { open: 'true' }, 'unknown'],
  ['a valve that was never read', valve, { open: null, leak: null }, 'unknown'],
  ['a running valve', valve, { open: 'true', leak: 'false' }, 'noLeakOpen'],
  ['a leak behind a shut valve', valve, { open: 'false', leak: 'true' }, 'leakClosed'],
] as const)('%s', (_why, convert, states: Record<string, string | null>, status) => {
  expect(convert({ ...online, attributes: toAttributes(states) })).toBe(status)
})

// The limits themselves are still allowed: 80 and 60 raise nothing. One reading above its limit is
// enough, as 81 is with a humidity of only 10. A humidity of 0 counts as missing, so the last row
// can't be 'noAlert' although its temperature is within the limit.
test.each([
  [{ temperature: '81', humidity: '10' }, 'alert'],
  [{ temperature: '80', humidity: '61' }, 'alert'],
  [{ temperature: '80', humidity: '60' }, 'noAlert'],
  [{ temperature: '80', humidity: '0' }, 'unknown'],
])('a repeater with limits of 80 and 60 that reads %p', ({ temperature, humidity }, status) => {
  const attributes = toAttributes({ current_temp: temperature, current_humidity: humidity })
  expect(repeater({ ...online, attributes, maxTemperatureAllowed: 80, maxHumidityAllowed: 60 })).toBe(status)
})

test('what holds for every kind comes first, but no pause hides what a valve reports', () => {
  const attributes = toAttributes({ locked: 'true', open: 'true', leak: 'true' })
  // The first record is offline and paused at once, which shows that the connection is asked about
  // before the pause. An empty list and no list are separate cases, because a lock answers them
  // with different words.
  const cases = [
    { ...online, attributes, isOnline: false, paused: true },
    { ...online, attributes, paused: true },
    { ...online, attributes: [] },
    { ...online, attributes: undefined },
  ]
  expect(cases.map(lock)).toEqual(['offline', 'paused', 'occupied', 'unknown'])
  // Of the shared checks the valve keeps only the connection. The paused record therefore gives
  // 'leakOpen' from its two 'true' readings, and the empty list gives 'unknown', not 'occupied'.
  expect(cases.map(valve)).toEqual(['offline', 'leakOpen', 'unknown', 'unknown'])
})
