import { computeRemainingCodes, formatAccessCardTime, getAccessGroups, getPinCodes, getRequiredCodeLength } from '.'
import type { UnitAccess } from '../unitAccess'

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
          { ...pin, activation_type: 'temporary', start_at: null, end_at: '', temporary_end_at: 'b' },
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
    ['Lucía Morales', ['guest', 'guest', 'guest', 'guest', 'guest_pass']],
    ['Delivery', ['delivery']],
    ['Rooftop', ['amenity']],
  ])
  expect(groups[0]?.items).toMatchObject([{ deviceId: 2001 }, { deviceId: -1 }, { key: 'secret' }])
  expect(groups[1]?.items).toMatchObject([
    { name: 'Temporary', startAt: 'a', endAt: 'b', guestId: 7 },
    { endAt: 'b' },
    { startAt: 'c', endAt: '' },
    { name: 'Seasonal', code: '4829' },
    { name: 'Permanent', endAt: 'e', credentialType: 'salto', guestId: 7 },
  ])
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
  expect(getPinCodes('temporary', record).map((codes) => codes.length)).toEqual([3])
})

test('a date that cannot be read costs no more than the date', () => {
  expect(formatAccessCardTime('soon', (date) => date.toISOString())).toBe('unknown')
})
