/*
 * Checks which changes are left to send to a device. Changes are written as pairs of name and
 * state, which `updates` turns into objects, while `toAttributes` builds the current readings. The
 * tables cover a thermostat without open requests first, then one that has been asked for
 * something it may not have heard.
 */
import type { DeviceAttributeUpdate } from '@habitra/device-kit'
import { toAttributes } from '@habitra/device-kit/fixtures'
import { removeDuplicateAttributesAndSortForUpdate, removeExtraSetpointsForUpdate } from './attributes'

const updates = (states: [name: string, state: string][]): DeviceAttributeUpdate[] =>
  states.map(([name, state]) => ({ name, state }))

test('the last entry of a name counts, and the mode goes first', () => {
  // The earlier "cool" gives way to "heat", which moves to the front. The cooling setpoint stays,
  // since this function doesn't look at what a mode uses.
  const sent = updates([['mode', 'cool'], ['cooling_setpoint', '74'], ['mode', 'heat']]) // prettier-ignore
  expect(removeDuplicateAttributesAndSortForUpdate(sent)).toEqual(updates([['mode', 'heat'], ['cooling_setpoint', '74']])) // prettier-ignore
})

const HEAT_68: [string, string] = ['heating_setpoint', '68']
const COOL_75: [string, string] = ['cooling_setpoint', '75']

// Each row holds the current readings, the changes given and those expected to be left. A name
// without a reading counts as changed: in auto, 68 equals its reading and drops out, while 75 has
// none and stays.
test.each<[string, Record<string, string>, [string, string][], [string, string][]]>([
  ['a single change is sent even when nothing changes', { heating_setpoint: '68' }, [HEAT_68], [HEAT_68]],
  [
    'both setpoints while heating: the one in use, also unchanged',
    { mode: 'heat', heating_setpoint: '68' },
    [HEAT_68, COOL_75],
    [HEAT_68],
  ],
  ['both setpoints while cooling', { mode: 'cool' }, [HEAT_68, COOL_75], [COOL_75]],
  ['both setpoints in auto: what differs', { mode: 'auto', heating_setpoint: '68' }, [HEAT_68, COOL_75], [COOL_75]],
  [
    'a new mode outweighs the current one',
    { mode: 'cool' },
    [['mode', 'heat'], HEAT_68, COOL_75],
    [['mode', 'heat'], HEAT_68],
  ],
  [
    'auto uses both setpoints',
    { mode: 'heat' },
    [['mode', 'auto'], HEAT_68, COOL_75],
    [['mode', 'auto'], HEAT_68, COOL_75],
  ],
  ['the same mode again is no new mode', { mode: 'cool' }, [['mode', 'cool'], HEAT_68, COOL_75], [COOL_75]],
  [
    'nothing may be left',
    { mode: 'off', fan_mode: 'on' },
    [
      ['mode', 'off'],
      ['fan_mode', 'on'],
    ],
    [],
  ],
])('%s', (_why, reads, sent, expected) => {
  const result = removeExtraSetpointsForUpdate({ attributes: updates(sent), currentAttributes: toAttributes(reads) })
  expect(result).toEqual(updates(expected))
})

// Each row holds the mode asked for before, the changes given now and those expected to be left.
test.each<[string, string, [string, string][], [string, string][]]>([
  ['a mode', 'heat', [['mode', 'heat'], HEAT_68, COOL_75], [['mode', 'heat'], HEAT_68]],
  [
    '"Off"',
    'off',
    [
      ['mode', 'off'],
      ['fan_mode', 'on'],
    ],
    [
      ['mode', 'off'],
      ['fan_mode', 'on'],
    ],
  ],
  ['the mode that it had before', 'heat', [['mode', 'cool'], HEAT_68, COOL_75], [['mode', 'cool'], COOL_75]],
  ['no mode: the one that was asked for tells which setpoint is in use', 'heat', [HEAT_68, COOL_75], [HEAT_68]],
])('what a thermostat was asked for and may not have heard is sent along: %s', (_what, mode, sent, expected) => {
  const asked = updates([
    ['mode', mode],
    ['fan_mode', 'on'],
  ])
  // The readings still say "cool", so sending "cool" again would normally be dropped. It stays
  // because a mode is among `asked`, and the device may yet change to that one.
  const currentAttributes = toAttributes({ mode: 'cool', fan_mode: 'auto' })
  expect(removeExtraSetpointsForUpdate({ attributes: updates(sent), currentAttributes, asked })).toEqual(
    updates(expected),
  )
})
