/*
 * Checks what the two validators repair, what they drop and what they refuse. Both change the
 * object they are given and return nothing, so the tests validate first and then look at the same
 * object. The builders at the top make one sound amenity and groups of opening hours, from which
 * the cases differ in a few fields.
 */
import type { Amenity, AmenityReservation } from './types'
import { validateAmenity, validateReservation } from './validators'

/**
 * Built anew on each call, because validation writes into it. Days are given as the platform sends
 * them, from 1 to 7.
 */
const amenity = (changes: object = {}): Amenity => ({
  id: 'grill',
  location_id: '31',
  created_date_time: '2026-01-02T03:04:05Z',
  published: true,
  name: 'Grill',
  description: 'On the roof.',
  media_urls: [],
  enable_reservations: true,
  min_duration: 60,
  max_duration: 120,
  interval: 30,
  end_buffer: 0,
  schedule_hours: [{ days: [1, 7], start_time: '08:00', end_time: '20:00' }],
  timezone: 'America/Chicago',
  ...changes,
})

const hours = (start_time: string, end_time: string, ...days: number[]) => ({ days, start_time, end_time })
/**
 * Closes on the next morning, so its end is less than its start and the group can't stand.
 */
const night = hours('22:00', '06:00', 2)

// Calls are cleared before each test, so a count of errors covers one test only.
beforeEach(() => void jest.spyOn(console, 'error').mockReset())

test('gaps are filled, and weekdays count from 0', () => {
  const sent = amenity({ interval: 0, min_duration: null, max_duration: undefined, days_in_advance: null })
  validateAmenity(sent)
  expect(sent).toMatchObject({ interval: 15, min_duration: 0, max_duration: 0, end_buffer: 0, days_in_advance: 7 })
  // The days 1 and 7 that were sent are now 0 and 6.
  expect(sent.schedule_hours[0]?.days).toEqual([0, 6])
})

test('what nobody needs of an amenity costs itself only', () => {
  const photo = { fullUrl: 'https://photos/grill.jpg', previewUrl: null }
  const sent = amenity({
    media_urls: [{ fullUrl: null }, photo],
    place: { id: '1' },
    guest_capacity: '8',
    location_id: 31,
    schedule_hours: [{ days: [1], start_time: null, end_time: null }, hours('08:00', '20:00', 2)],
  })
  jest.spyOn(console, 'warn').mockImplementation()
  validateAmenity(sent)
  // The group with null times is gone, and day 2 of the other has become day 1.
  const schedule_hours = [hours('08:00', '20:00', 1)]
  expect(sent).toMatchObject({ media_urls: [photo], place: null, guest_capacity: null, schedule_hours })
})

// The message for the repeated day speaks of day 2 although 3 was sent, as it is written after the
// shift. The amenity that is never open is refused because it takes reservations and its only
// group falls away.
test.each([
  ['is not published', { published: false }, 'resource id `grill`'],
  ['has no description', { description: '' }, 'schema `amenity`'],
  [
    'has a day twice',
    { schedule_hours: [hours('08:00', '09:00', 3), hours('10:00', '11:00', 3)] },
    'schedule_hours[1] has a schedule for day 2 but there is already a schedule',
  ],
  ['is never open', { schedule_hours: [night] }, '.start_time "22:00" is not less than end_time "06:00"'],
])('an amenity that %s is refused', (_why, changes, message) => {
  expect(() => validateAmenity(amenity(changes))).toThrow(message)
})

test('opening hours that cannot be right go, the others stay', () => {
  // "24:00" fails for its hour. "08:00" sorts before "08:00:00", and second 60 is allowed, so the
  // last two groups stay, with days 4 and 5 turned into 3 and 4.
  const sent = amenity({
    schedule_hours: [night, hours('08:00', '24:00', 3), hours('08:00', '08:00:00', 4), hours('23:00', '23:59:60', 5)],
  })
  validateAmenity(sent)
  expect(sent.schedule_hours.map(({ days }) => days)).toEqual([[3], [4]])
  // Two groups were dropped, but only the first problem is logged.
  expect(console.error).toHaveBeenCalledTimes(1)
})

// In order: 20 isn't a multiple of 15, 45 isn't one of 30, the longest stay is below the shortest,
// and 91 days exceed the limit of 90.
test.each([
  { interval: 20 },
  { interval: 30, min_duration: 45 },
  { min_duration: 120, max_duration: 60 },
  { days_in_advance: 91 },
])('with the rules %j it is shown, but not to book', (rules) => {
  const sent = amenity(rules)
  validateAmenity(sent)
  expect(sent).toMatchObject({ enable_reservations: false, interval: 15, min_duration: 0, max_duration: 0 })

  // With booking switched off the rules aren't examined, so the odd values stay as sent.
  const unbookable = amenity({ ...rules, enable_reservations: false })
  validateAmenity(unbookable)
  expect(unbookable).toMatchObject(rules)
})

test('a reservation needs a revision, and codes that are made for it', () => {
  const at = '2026-01-02T03:04:05-06:00'
  const code = {
    id: 1,
    code: '1234',
    credential_type: 'code',
    activation_type: 'temporary',
    start_date: at,
    end_date: at,
  }
  const times = { start_date_time: at, end_date_time: at, created_date_time: at }
  const reservation = { id: 'r', rev: 1, amenity_id: 'grill', ...times, timezone: 'UTC', access_codes: [code] }
  // Each check gets a copy, so what validation fills in doesn't reach the next case.
  const check = (changes: object) => () => validateReservation({ ...reservation, ...changes } as AmenityReservation)
  expect(check({})).not.toThrow()
  for (const name of ['access_codes', 'created_date_time', 'timezone']) expect(check({ [name]: null })).not.toThrow()
  const withoutCode = { ...reservation, access_codes: [{ ...code, code: null }, code] } as object as AmenityReservation
  validateReservation(withoutCode)
  expect(withoutCode.access_codes).toEqual([code])
  // A permanent code is readable, so it isn't dropped like the one without a code; it fails the
  // schema and takes the reservation with it. The last date-time lacks an offset.
  for (const changes of [
    { rev: 0 },
    { access_codes: [{ ...code, activation_type: 'permanent' }] },
    { start_date_time: '2026-01-02T03:04:05' },
  ]) {
    expect(check(changes)).toThrow('schema `reservation`')
  }
})
