import {
  accessItemToAccessFormValues,
  computeRemainingCodes,
  extractStartEndForTemporary,
  formatAccessCardTime,
  getAccessGroups,
  getPinCodes,
  getRequiredCodeLength,
  getTiming,
  type AccessItem,
} from '.'
import type { UnitAccess } from '../unitAccess'
import { readableAccess } from '../unitAccess/readableAccess'

const monday = (time: string) => new Date(`2026-01-05T${time}`)
beforeEach(() => jest.useFakeTimers({ now: monday('12:00:00') }))
afterEach(() => jest.useRealTimers())

const lock = { id: 2001, primary_lock: true, status: 'add_success' }
const pin = { id: 1, code: '4829', locations: ['unit'], capabilities: ['revoke'], devices: [lock] }
const pass = { id: 1, activation_type: 'permanent', model: 'salto', locations: ['unit'], capabilities: [] }
const guest = { id: 7, first_name: 'Lucía', last_name: 'Morales', email: '', phone: '' }
const keys = { key: 'secret' }

const record = {
  resident: {
    pin_codes: [pin, { ...pin, id: 2, locations: ['unit', 'property'], devices: [{ ...lock, primary_lock: false }] }],
    mobile: [
      { ...pass, credential: { start_at: '', end_at: '', pass: { credential_type: 'salto', credential: keys } } },
    ],
  },
  guests: [
    {
      ...guest,
      access: {
        pin_codes: [
          { ...pin, activation_type: 'temporary', temporary_start_at: 'a', temporary_end_at: 'b' },
          { ...pin, activation_type: 'temporary', start_at: 'c', end_at: null },
          { ...pin, activation_type: 'seasonal' },
        ],
        mobile: [{ ...pass, credential: { start_at: '', end_at: 'e' } }],
      },
    },
    { ...guest, id: 8, access: { pin_codes: [], mobile: [] } },
  ],
  delivery: [{ ...pin, start_at: 'f', end_at: 'g' }],
} as unknown as UnitAccess

test('the record becomes a group for everybody who can open a door', () => {
  const code = { id: 3, code: '1111', activation_type: 'temporary' as const, start_date: 'h', end_date: 'i' }
  const groups = getAccessGroups(record, [
    { reservation: { access_codes: [code] }, amenity: { name: 'Rooftop' } },
    { reservation: { access_codes: [] }, amenity: { name: 'Pool' } },
  ])
  expect(groups.map(({ name, items }) => [name, items.map(({ type }) => type)])).toEqual([
    ['My Access', ['resident', 'resident_community', 'resident_pass']],
    ['Lucía Morales', ['guest', 'guest', 'guest', 'guest_pass']],
    ['Delivery', ['delivery']],
    ['Rooftop', ['amenity']],
  ])
  expect(groups[0]?.items).toMatchObject([{ deviceId: 2001 }, { deviceId: -1 }, { key: 'secret' }])
  expect(groups[1]?.items).toMatchObject([
    { name: 'Temporary', startAt: 'a', endAt: 'b', guestId: 7 },
    { startAt: 'c', endAt: '' },
    { name: 'Seasonal', code: '4829' },
    { name: 'Permanent', endAt: 'e', credentialType: 'salto', guestId: 7 },
  ])
})

test('what can’t be read of one code costs neither the code nor the screen', () => {
  const unknown = { ...pin, activation_type: null, code: 4829 }
  const recurring = { recurring_start_time: null, recurring_end_time: null, recurring_repeat_on: null }
  const codes = [unknown, { ...pin, activation_type: 'recurring', ...recurring }]
  const mobile = [{ ...pass, credential: null }]
  const sent = { ...record, guests: [{ ...guest, email: null, access: { pin_codes: codes, mobile } }] }
  const [, lucia] = getAccessGroups(readableAccess(sent as unknown as UnitAccess))
  expect(lucia?.items.map((item) => [item.code, item.email, getTiming(item)])).toEqual([
    ['4829', '', undefined],
    ['4829', '', 'at_time'],
    [undefined, '', 'until_revoked'],
  ])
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

test('the limits of new codes', () => {
  expect([[6], [4], [4, 6], [8], undefined].map((lengths) => getRequiredCodeLength(lengths))).toEqual([
    6,
    4,
    undefined,
    undefined,
    undefined,
  ])
  expect([computeRemainingCodes(5, 1, 1), computeRemainingCodes(5, 3, 4)]).toEqual([3, 0])
  expect(getPinCodes('temporary', record).map((codes) => codes.length)).toEqual([2])
})

test('the times of a temporary code go into the form and out again', () => {
  const [startAt, endAt] = [today('00:30:00'), today('02:00:00')]
  const item = { activationType: 'temporary', startAt, endAt } as AccessItem
  const values = accessItemToAccessFormValues(item)
  expect(values).toMatchObject({ firstName: '', startsAtTime: '00:30:00', endsAtTime: '02:00:00' })
  const { startsAtDate, startsAtTime = '', endsAtDate, endsAtTime = '' } = values
  if (!startsAtDate || !endsAtDate) throw new Error('no dates')
  const period = { startsAtDate, startsAtTime, endsAtDate, endsAtTime }
  expect(extractStartEndForTemporary(period)).toEqual({ start: startAt, end: endAt })
  expect(accessItemToAccessFormValues({ ...item, endAt: '' })).toMatchObject({ endsAtDate: undefined, endsAtTime: '' })
})

test('a date that cannot be read costs no more than the date', () => {
  expect(formatAccessCardTime('soon', (date) => date.toISOString())).toBe('unknown')
})
