import type { ServiceRequestLocation } from '../records'
import { getAppointmentWindows, getLocationTime, toDayKey } from './appointmentWindows'

const CHICAGO = 'America/Chicago'
const nineToFive = [{ start: '09:00', end: '17:00' }]
const [anytime, morning, afternoon] = ['anytime', 'morning', 'afternoon']

/** What is offered, by day, to somebody who asks at that moment. */
function offer(
  now: string,
  hours: ServiceRequestLocation['office_hours'],
  changes: Partial<ServiceRequestLocation> = {},
) {
  const location = {
    timezone: CHICAGO,
    feature_appointments_enabled: true,
    office_hours: hours,
    ...changes,
  } as ServiceRequestLocation
  const windows = getAppointmentWindows(location, getLocationTime(location.timezone, Date.parse(now)))
  const { today, minDate, maxDate, excludeDates = [] } = windows.datePickerFieldProps ?? {}
  return {
    isOffered: windows.showAppointmentPreferenceFields,
    today: today && toDayKey(today),
    bounds: [minDate, maxDate].map((day) => day && toDayKey(day)),
    excluded: excludeDates.length,
    on: (day: string) => windows.timeFramesByDate?.[day]?.map(({ value }) => value),
  }
}

// A Monday; noon in Chicago is 18:00 UTC.
const BEFORE_NOON = '2025-03-03T17:59:00Z'
const NOON = '2025-03-03T18:00:00Z'

test('the three weeks begin today before noon and tomorrow after it, over a change of the clocks', () => {
  const hours = { monday: nineToFive, tuesday: nineToFive }
  const early = offer(BEFORE_NOON, hours)
  expect(early.bounds).toEqual(['2025-03-03', '2025-03-24'])
  expect(early.excluded).toBe(15)
  expect(early.on('2025-03-03')).toEqual([afternoon])
  expect(early.on('2025-03-04')).toEqual([anytime, morning, afternoon])
  expect(early.on('2025-03-05')).toBeUndefined()
  expect(early.on('2025-03-24')).toEqual([anytime, morning, afternoon])
  const late = offer(NOON, hours)
  expect(late.bounds).toEqual(['2025-03-04', '2025-03-25'])
  expect(late.on('2025-03-03')).toBeUndefined()
})

test('the day is that of the unit, wherever the phone is', () => {
  // Already Tuesday in Tokyo, where it is morning.
  expect(offer(NOON, {}, { timezone: 'Asia/Tokyo' }).bounds).toEqual(['2025-03-04', '2025-03-25'])
  expect(offer(NOON, {}, { timezone: 'Asia/Tokyo' }).on('2025-03-04')).toEqual([afternoon])
  expect(offer('2025-03-04T04:00:00Z', {})).toMatchObject({ today: '2025-03-03', bounds: ['2025-03-04', '2025-03-25'] })
})

test.each([
  ['12:00', '17:00', [afternoon], [afternoon]],
  ['08:00', '12:00', [morning], undefined],
  ['11:00', '13:00', [anytime, morning, afternoon], [afternoon]],
  ['17:00', '20:00', undefined, undefined],
])('office hours from %s to %s', (start, end, later, today) => {
  const hours = { monday: [{ start, end }], friday: nineToFive }
  expect(offer(BEFORE_NOON, hours).on('2025-03-10')).toEqual(later)
  expect(offer(BEFORE_NOON, hours).on('2025-03-03')).toEqual(today)
})

test.each<[string, ServiceRequestLocation['office_hours'], Partial<ServiceRequestLocation>, boolean]>([
  ['without office hours every day', {}, {}, true],
  ['none when the community wants none', {}, { feature_appointments_enabled: false }, false],
  ['none in the evening alone', { monday: [{ start: '17:00', end: '20:00' }] }, {}, false],
  ['none in a time zone that nobody knows', {}, { timezone: 'Mars/Olympus' }, false],
])('appointments: %s', (_why, hours, changes, isOffered) => {
  const offered = offer(NOON, hours, changes)
  expect(offered.isOffered).toBe(isOffered)
  expect(offered.excluded).toBe(0)
})
