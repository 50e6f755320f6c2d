import { getAccessGroups, type AccessItem } from '../../utils/accessItems'
import type { UnitAccess } from '../../utils/unitAccess'
import { readableAccess } from '../../utils/unitAccess/readableAccess'
import { getTiming } from './timing'

const monday = (time: string) => new Date(`2026-01-05T${time}`)
beforeEach(() => jest.useFakeTimers({ now: monday('12:00:00') }))

test('what can’t be read of one code costs neither the code nor the screen', () => {
  const open = { id: 1, locations: ['unit'], capabilities: [] }
  const unknown = { ...open, activation_type: null, code: 4829 }
  const recurring = { recurring_start_time: null, recurring_end_time: null, recurring_repeat_on: null }
  const codes = [unknown, { ...open, code: '4829', devices: null, activation_type: 'recurring', ...recurring }]
  const mobile = [{ ...open, activation_type: 'permanent', model: 'salto', credential: null }]
  const guests = [
    { id: 7, first_name: 'Lucía', last_name: 'Morales', email: null, access: { pin_codes: codes, mobile } },
    { id: 8, first_name: 'Tom', last_name: 'Becker', access: { pin_codes: [{ ...unknown, locations: null }] } },
    { id: 9, first_name: 'Mia', last_name: 'Novak', access: { pin_codes: [], mobile: null } },
  ]
  const sent = { resident: { pin_codes: [], mobile: [] }, guests }
  const [lucia, ...others] = getAccessGroups(readableAccess(sent as unknown as UnitAccess))
  // Who has a code that may open the door isn't left out.
  expect(others).toMatchObject([{ name: 'Tom Becker', items: [{ code: '', capabilities: [] }] }])
  expect(lucia?.items.map((item) => [item.code, item.email, getTiming(item)])).toEqual([
    ['4829', '', undefined],
    ['4829', '', 'at_time'],
    [undefined, '', 'until_revoked'],
  ])
  expect(lucia?.items.map(({ devices }) => devices)).toEqual([[], [], []])
})

const officeHours = { startAt: '09:00:00', endAt: '17:00:00' }
const today = (time: string) => monday(time).toISOString()
test.each<[string, string, Partial<AccessItem>, string | undefined]>([
  ['12:00:00', 'permanent', {}, 'until_revoked'],
  ['12:00:00', 'delivery', { endAt: today('08:00:00') }, 'until_time'],
  ['12:00:00', 'temporary', {}, 'until_time'],
  ['11:59:59', 'temporary', { startAt: today('12:00:00') }, 'at_time'],
  ['12:00:00', 'temporary', { startAt: today('12:00:00') }, 'until_time'],
  ['12:00:00', 'temporary', { endAt: today('12:00:00') }, 'expired'],
  ['08:59:59', 'recurring', { ...officeHours, repeatOn: ['Monday'] }, 'at_time'],
  ['09:00:00', 'recurring', { ...officeHours, repeatOn: ['Friday', 'Monday'] }, 'until_time'],
  ['17:00:59', 'recurring', { ...officeHours, repeatOn: ['Monday'] }, 'until_time'],
  ['17:01:00', 'recurring', { ...officeHours, repeatOn: ['Monday'] }, 'at_time'],
  ['12:00:00', 'recurring', { ...officeHours, repeatOn: ['Tuesday'] }, 'at_time'],
  ['12:00:00', 'recurring', officeHours, 'at_time'],
  ['12:00:00', 'recurring', { startAt: 'early', endAt: 'late', repeatOn: ['Monday'] }, 'at_time'],
  ['12:00:00', 'seasonal', {}, undefined],
])('at %s on a Monday a %s code with %j is "%s"', (now, activationType, times, timing) => {
  jest.setSystemTime(monday(now))
  expect(getTiming({ activationType, ...times } as AccessItem)).toBe(timing)
})
