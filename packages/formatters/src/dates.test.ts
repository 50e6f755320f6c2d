/*
 * Checks the week-day names, the creation time as a time zone's clock shows it and the rough
 * distance from now, down to the empty text for a time that can't be read.
 */
import { es } from 'date-fns/locale/es'
import { getCreatedAt, getCreatedAtFromNow, getWeekDayNamesAbbr } from './dates'

test('week-day names begin with the first day of the week', () => {
  expect(getWeekDayNamesAbbr().join('')).toBe('SMTWTFS')
  expect(getWeekDayNamesAbbr({ startOfWeekDayIndex: 1, formatStr: 'E' }).join()).toBe('Mon,Tue,Wed,Thu,Fri,Sat,Sun')
  expect(getWeekDayNamesAbbr({ startOfWeekDayIndex: 6, formatStr: 'EEEE', locale: es })[0]).toBe('sábado')
})

test('a creation time is shown by the clock of its time zone', () => {
  // Half past two in UTC is still 21:30 of the day before in New York, five hours behind, and
  // already 8:00 in Kolkata, five and a half ahead.
  const record = { created_at: '2025-01-01T02:30:00Z' }
  expect(getCreatedAt(record, { timezone: 'America/New_York' })).toBe('Tuesday, December 31st, 2024 at 9:30:00 PM')
  expect(getCreatedAt(record, { timezone: 'Asia/Kolkata' }, 'yyyy-MM-dd HH:mm')).toBe('2025-01-01 08:00')
})

test('a distance in words has no direction', () => {
  // The clock is held so that the distances don't change with the day of the run. The second
  // record lies an hour ahead of it.
  jest.useFakeTimers({ now: new Date('2025-01-04T00:00:00Z') })
  expect(getCreatedAtFromNow({ created_at: '2025-01-01T00:00:00Z' })).toBe('3 days')
  expect(getCreatedAtFromNow({ created_at: '2025-01-04T01:00:00Z' })).toBe('about 1 hour')
})

test.each([undefined, null, '', 'soon'])('no text for the creation time %p', (created_at) => {
  expect(getCreatedAt({ created_at }, { timezone: 'America/New_York' })).toBe('')
  expect(getCreatedAtFromNow({ created_at })).toBe('')
})
