/*
 * Checks how getNextSchedule picks the next run and how the two filters split records into
 * automations and schedules. The records are built with `schedule`, which sets device 7 to heat
 * and has no trigger unless a test adds one.
 */
import { TZDateMini } from '@date-fns/tz/date/mini'
import type { DayName } from '../weekdays'
import { filterOnlyScheduleEvents, filterOutScheduleEvents, getNextSchedule, type ScheduleEvent } from './schedules'
import { emptySchedule } from './testSchedule'

const schedule = (time: string, ...repeat_on: DayName[]): ScheduleEvent => ({
  ...emptySchedule,
  time_cause: { time, repeat_on },
  device_attribute_effects: [{ device_id: 7, attribute: 'mode', target_state: 'heat' }],
})

// Months count from 0, so 2025, 2, 5 is Wednesday 5 March. A Wednesday run is then (3 - 3 + 7) % 7
// = 0 days off, but at exactly 07:00 it no longer counts and moves to the 12th. In Chicago 02:30
// doesn't exist on 8 March 2026, so setting the time before adding the day would give 3 o'clock on
// the 9th instead of 2.
test.each([
  ['the next day of several', [schedule('07:00:00', 'Monday', 'Wednesday')], new Date(2025, 2, 5, 6), [5, 7]],
  [
    'a run that has just been comes a week later',
    [schedule('07:00:00', 'Wednesday')],
    new Date(2025, 2, 5, 7),
    [12, 7],
  ],
  ['over the end of the week', [schedule('07:00:00', 'Monday')], new Date(2025, 2, 8, 9), [10, 7]],
  [
    'the earlier of two schedules',
    [schedule('21:30:00', 'Thursday'), schedule('06:00:00', 'Friday', 'Thursday')],
    new Date(2025, 2, 6, 5),
    [6, 6],
  ],
  [
    'at a time that the night of today left out',
    [schedule('02:30:00', 'Monday')],
    new TZDateMini(2026, 2, 8, 22, 'America/Chicago'),
    [9, 2],
  ],
])('%s', (_why, automations, today, [date, hours]) => {
  const next = getNextSchedule({ automations, today })?.meta.nextRun
  expect([next?.getDate(), next?.getHours()]).toEqual([date, hours])
})

test('a record without a time or a day has no run', () => {
  // '7 am' fails the time pattern, an empty list of days yields no runs, and an absent time is
  // matched as an empty text.
  const automations = [schedule('7 am', 'Monday'), schedule('07:00:00'), { ...schedule(''), time_cause: {} as never }]
  expect(getNextSchedule({ automations })).toBeUndefined()
  expect(getNextSchedule({})).toBeUndefined()
})

test('a trigger tells an automation from a schedule, and a schedule belongs to its first device', () => {
  const plain = schedule('07:00:00', 'Monday')
  const triggered = {
    ...plain,
    device_attribute_causes: [{ device_id: 8, attribute: 'open', operator: '==' as const, value: 'true' }],
  }
  // Without a trigger or a device effect this record is turned away by both filters.
  const sceneOnly = { ...plain, device_attribute_effects: [], scene_effects: [{ scene_id: 1 }] }
  expect([plain, triggered, sceneOnly].map((record) => filterOnlyScheduleEvents(record, 7))).toEqual([
    true,
    false,
    false,
  ])
  expect([plain, triggered, sceneOnly].map(filterOutScheduleEvents)).toEqual([false, true, false])
  expect(filterOnlyScheduleEvents(plain, 8)).toBe(false)
})
