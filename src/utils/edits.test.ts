/*
 * Shows how a resident's edit is laid over what the platform holds by then, for lists keyed by
 * device and for whole records, and when a stored record counts as holding what was sent. The
 * entries below are shared by all tests, which compare by value.
 */
import { holdsRecord, mergeEntries, mergeRecord } from './edits'

interface Outcome {
  device: number
  state: string
}
const lamp = { device: 1, state: 'on' }
const door = { device: 2, state: 'locked' }
/**
 * Two entries for one device are merged as one choice, so no expected result mixes 'heat' with
 * '72'.
 */
const heat = [
  { device: 3, state: 'heat' },
  { device: 3, state: '68' },
]
const cool = [
  { device: 3, state: 'cool' },
  { device: 3, state: '72' },
]
const mergeOutcomes = mergeEntries(({ device }: Outcome) => device)

// `before` lists the editor's start and then what earlier tries have sent. In the last row the
// door is missing from the start but was sent once, so its absence from `after` is a removal; with
// `[[lamp]]` alone it would count as added by others and stay. In the row with the resident's
// order, devices 2, 1 are kept and 3 goes behind 1, its neighbour on the platform.
test.each<[string, before: Outcome[][], after: Outcome[], held: Outcome[], merged: Outcome[]]>([
  ['what others have added stays', [[lamp]], [lamp], [lamp, door], [lamp, door]],
  ['what others have removed stays away', [[lamp, door]], [lamp, door, ...heat], [door], [door, ...heat]],
  [
    'what the resident has removed goes, and what others have changed stays',
    [[lamp, ...heat]],
    heat,
    [lamp, ...cool],
    cool,
  ],
  ['changed by both, one thing is as chosen, in all its parts', [heat], cool, [{ device: 3, state: 'off' }], cool],
  ['changed here and removed there, it is as chosen', [[lamp, ...heat]], [lamp, ...cool], [lamp], [lamp, ...cool]],
  [
    'an order that the resident chose holds, with the rest beside its neighbour',
    [[lamp, door]],
    [door, lamp],
    [lamp, ...heat, door],
    [door, lamp, ...heat],
  ],
  [
    'an order that others chose holds, with what is new beside its neighbour',
    [[lamp, door]],
    [lamp, ...heat, door],
    [door, lamp],
    [door, lamp, ...heat],
  ],
  [
    'what an earlier try may have brought there goes, once it was taken back',
    [[lamp], [lamp, door]],
    [lamp],
    [lamp, door],
    [lamp],
  ],
])('%s', (_why, before, after, held, merged) => {
  expect(mergeOutcomes({ before, after }, held)).toEqual(merged)
})

test('of a record only what was changed is as chosen', () => {
  const before = { name: 'Evening', color: 'red', outcomes: [lamp] }
  const after = { ...before, color: 'blue', outcomes: [lamp, ...heat] }
  const held = { name: 'Night', color: 'green', outcomes: [lamp, door], id: 7 }
  // Without the rule for `outcomes` the whole list would be one choice, and the door that others
  // added would be lost. `id` is missing from the result because only the members of `after` are
  // merged.
  expect(mergeRecord({ before: [before], after }, held, { outcomes: mergeOutcomes })).toEqual({
    name: 'Night',
    color: 'blue',
    outcomes: [lamp, ...heat, door],
  })
})

// The entry too many fails on the length, 4 against 3, although all that was sent is there. The
// last case has the right length, so only the comparison of entries can tell that the lamp is
// missing.
test.each([
  ['with entries that it has put in another order and added to', {}, true],
  ['but not with another value', { color: 'green' }, false],
  ['but not with an entry too many', { outcomes: [...heat, lamp, door] }, false],
  ['but not with another entry', { outcomes: [...heat, door] }, false],
])('the platform holds what was sent, %s', (_why, change, isHeld) => {
  const sent = { color: 'red', days: ['Monday'], outcomes: [lamp, ...heat] }
  // `id` and the lamp's `name` don't count, since only what was sent is compared. `change` comes
  // last to replace a member.
  const held = { color: 'red', days: ['Monday'], outcomes: [...heat, { ...lamp, name: 'Lamp' }], id: 7, ...change }
  expect(holdsRecord(held, sent)).toBe(isHeld)
})
