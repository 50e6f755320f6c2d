import { toDevice } from '@habitra/device-kit/fixtures'
import { emptySchedule } from '../../utils/automations/testSchedule'
import { objectToDeviceAttributes } from '../../utils/deviceEffects'
import type { DayName } from '../../utils/weekdays'
import { createDraft, hasSameContent, isBegun, toDraft, toScheduleBody, withOutcome, type ScheduleDraft } from './draft'
import { getConflictingScheduleWarningTemp, sortSchedules } from './order'
import { getScheduleStatus, getStatusText } from './summary'

const DEVICE = 7

const schedule = (id: number, time: string, repeat_on: DayName[], states: Record<string, string> = {}) => ({
  ...emptySchedule,
  id,
  time_cause: { time, repeat_on },
  device_attribute_effects: objectToDeviceAttributes(DEVICE, states),
})

const statesOf = (draft: ScheduleDraft) =>
  Object.fromEntries(draft.device_attribute_effects.map(({ attribute, target_state }) => [attribute, target_state]))

test.each<[why: string, stored: Record<string, string>, modes: string[], states: Record<string, string>]>([
  [
    'a mode takes away the setpoint that it has no use for',
    { mode: 'auto', cooling_setpoint: '75', heating_setpoint: '65' },
    ['heat'],
    { mode: 'heat', heating_setpoint: '65' },
  ],
  [
    'and brings back what was stored with it',
    { mode: 'cool', cooling_setpoint: '72' },
    ['heat', 'cool'],
    { mode: 'cool', cooling_setpoint: '72' },
  ],
  [
    'also both, after a thermostat that was off',
    { mode: 'auto', cooling_setpoint: '75', heating_setpoint: '65' },
    ['off', 'auto'],
    { mode: 'auto', cooling_setpoint: '75', heating_setpoint: '65' },
  ],
])('%s', (_why, stored, modes, states) => {
  const draft = toDraft(schedule(1, '07:00:00', ['Monday'], stored))
  const source = draft.device_attribute_effects
  const effects = modes.reduce(
    (held, state) => withOutcome(held, { deviceId: DEVICE, attribute: 'mode', state }, source),
    source,
  )
  expect(statesOf({ ...draft, device_attribute_effects: effects })).toEqual(states)
})

test('only what would run otherwise is a change', () => {
  const cooling = { mode: 'cool', cooling_setpoint: '72' }
  const stored = toDraft(schedule(1, '07:00:00', ['Wednesday', 'Monday'], cooling))
  const isSame = (...other: Parameters<typeof schedule>) => hasSameContent(toDraft(schedule(...other)), stored)
  expect(isSame(2, '07:00:00', ['Monday', 'Wednesday'], { ...cooling, heating_setpoint: '60' })).toBe(true)
  expect(isSame(1, '07:01:00', ['Monday', 'Wednesday'], cooling)).toBe(false)
  expect(isSame(1, '07:00:00', ['Monday'], cooling)).toBe(false)
  expect(isSame(1, '07:00:00', ['Monday', 'Wednesday'], { ...cooling, cooling_setpoint: '73' })).toBe(false)
})

test('a new schedule keeps doors closed, and half a time, or none, is never sent', () => {
  const draft = createDraft(toDevice('entry_control', {}))
  expect([statesOf(draft), isBegun(draft)]).toEqual([{ locked: 'true' }, false])
  const at = (time: ScheduleDraft['time_cause']['time']) =>
    toScheduleBody({ ...draft, time_cause: { ...draft.time_cause, time, repeat_on: [1] } }, DEVICE)?.time_cause.time
  expect([undefined, { hour: 7 }, { minute: 5 }, { hour: 0, minute: 5 }].map(at)).toEqual([
    undefined,
    undefined,
    undefined,
    '00:05:00',
  ])
})

test('a record that cannot be read is shown without what it lacks, and keeps what it has', () => {
  const days: DayName[] = ['Friday', 'Someday' as DayName, 'Sunday']
  expect(toDraft(schedule(1, '7 am', days)).time_cause).toMatchObject({ time: undefined, repeat_on: [0, 5] })
  const stored = toDraft(schedule(1, '07:00:00', days, { locked: 'true' }))
  expect(toScheduleBody(stored, DEVICE)?.time_cause.repeat_on).toEqual(['Sunday', 'Friday', 'Someday'])
  const bare = { ...schedule(1, '', []), time_cause: undefined as never }
  expect(toDraft(bare).time_cause).toMatchObject({ time: undefined, repeat_on: [] })
})

test('schedules stand in the order of the week, then of the day', () => {
  const records = [
    schedule(1, '18:00:00', ['Monday']),
    schedule(2, '07:30:00', ['Friday', 'Monday']),
    schedule(3, '22:00:00', ['Sunday']),
    schedule(4, '22:00:00', []),
  ]
  expect(sortSchedules(records).map(({ id }) => id)).toEqual([3, 2, 1])
})

test.each<[why: string, days: number[], id: number | undefined, text: string | undefined]>([
  [
    'one day',
    [1, 2],
    undefined,
    'Monday has an event scheduled at 7:00 AM. Please select a different time to continue.',
  ],
  [
    'each day once',
    [0, 1, 5],
    9,
    'Sunday, Monday, and Friday have an event scheduled at 7:00 AM. Please select a different time to continue.',
  ],
  ['never with itself', [5], 2, undefined],
])('a time that is taken: %s', (_why, repeat_on, id, text) => {
  const schedules = [
    schedule(1, '07:00:00', ['Monday', 'Sunday']),
    schedule(2, '07:00:00', ['Friday']),
    schedule(3, '07:00:00', ['Monday']),
  ]
  expect(getConflictingScheduleWarningTemp({ schedules, id, repeat_on, time: { hour: 7, minute: 0 } })).toBe(text)
})

test.each([
  ['thermostat', { mode: 'cool', cooling_setpoint: '72' }, 'COOL TO 22°C'],
  ['thermostat', { mode: 'auto' }, 'AUTO 18.5°C - 24°C'],
  ['switch_multilevel', { level: '0' }, 'OFF'],
  ['shade_control', { level: '50' }, 'OPEN 50%'],
  ['entry_control', { locked: 'false' }, 'UNLOCK'],
])('a %s with %j: %s', (type, states, text) => {
  const draft = toDraft(schedule(1, '12:30:00', ['Saturday', 'Sunday'], states))
  expect(getScheduleStatus(type, draft, 'celsius').text).toBe(text)
  expect(getStatusText(draft)).toBe('Weekends • 12:30 PM')
})
