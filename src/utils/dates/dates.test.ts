/*
 * Pins how dates and times read in English and Spanish, with the clock held at one Monday evening
 * so that distances and weekdays come out the same on every run. Both formatters are built once
 * and shared, while the language sits in a fake bridge that some tests switch to "es-US" midway.
 * The bridges are reset before each test, so that switch has to be made inside the test that needs
 * it.
 */
import { TZDateMini } from '@date-fns/tz/date/mini'
import { enUS } from 'date-fns/locale/en-US'
import { es } from 'date-fns/locale/es'
import { createDateFormatter, formatApiTime, lastingDay } from '.'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { resetBridges } from '../../bridges/fakes'
import { language } from '../../bridges/language/fake'

const english = createDateFormatter(enUS)
const spanish = createDateFormatter(es)
/**
 * Months count from 0, so this is 5 January 2026 at 18:30 in the local time zone.
 */
const monday = new Date(2026, 0, 5, 18, 30)

beforeEach(() => {
  resetBridges()
  jest.useFakeTimers({ now: monday })
})

test.each([
  ['P', '01/05/2026', '01/05/2026'],
  ['PPP', 'January 5th, 2026', '5 de Enero de 2026'],
  ['PP', 'Jan 5, 2026', '5 de Ene, 2026'],
  ['EEEE', 'Monday', 'Lunes'],
  ['EEE h:mm a', 'Mon 6:30 PM', 'Lun 6:30 PM'],
  ["E PP' at 'h:mm a", 'Mon Jan 5, 2026 at 6:30 PM', 'Lun 5 de Ene, 2026 a las 6:30 PM'],
  ['dd/MM/yyyy', '05/01/2026', '05/01/2026'],
])('%s', (pattern, inEnglish, inSpanish) => {
  expect(english.format(monday, pattern)).toBe(inEnglish)
  language.state.tag = 'es-US'
  expect(spanish.format(monday, pattern)).toBe(inSpanish)
})

test('a pattern without a Spanish form is formatted all the same, and reported', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  // `spanishForms` has no entry for MMMM, so no "^" gives the month its capital letter, unlike the
  // "Enero" of PPP.
  expect(spanish.format(monday, 'MMMM')).toBe('enero')
  expect(warn).toHaveBeenCalledWith('Unhandled date format: MMMM')
  expect(crashReporting.state.reports).toHaveLength(1)
})

test('distances lose their "about"', () => {
  const hourAgo = new Date(2026, 0, 5, 17, 30)
  expect(english.formatDistanceToNow(hourAgo, true)).toBe('1 hour ago')
  language.state.tag = 'es-US'
  expect(spanish.formatDistanceToNow(hourAgo, true)).toBe('hace 1 hora')
})

test('a weekday is the next such day, today included', () => {
  // Today is Monday, day 1, so it comes back itself; Sunday, day 0, is already past and lands six
  // days later, on the 11th.
  expect([1, 2, 0].map((day) => english.formatWeekday(day, 'yyyy-MM-dd'))).toEqual([
    '2026-01-05',
    '2026-01-06',
    '2026-01-11',
  ])
  expect([english.weekStartsOn, spanish.weekStartsOn]).toEqual([0, 1])
})

// A second of 60 is accepted and rolls over to midnight, and .25 of a second is 250 milliseconds.
test.each([
  ['07:05', '07:05:00.000'],
  ['07:05:30.25', '07:05:30.250'],
  ['23:59:60', '00:00:00.000'],
])('the time %s', (time, shown) => expect(english.formatTime(time, 'HH:mm:ss.SSS')).toBe(shown))

test.each(['7:05', '24:00', '07:60', '07:05:61', ''])('no time: "%s"', (time) => {
  expect(() => english.formatTime(time, 'HH:mm')).toThrow(`Invalid time ${time}`)
})

test("the platform's times read the same in both languages", () => {
  language.state.tag = 'es-US'
  // "soon" doesn't match the pattern, so its hour is NaN, fails the range check and gives an empty
  // text instead of an error.
  expect([formatApiTime('18:30:00'), formatApiTime('00:05:00', 'HH:mm'), formatApiTime('soon')]).toEqual([
    '6:30 PM',
    '00:05',
    '',
  ])
})

test.each(['Pacific/Honolulu', 'America/Los_Angeles', 'Asia/Tokyo', 'Pacific/Auckland'])(
  'a day that was chosen stays the day when the phone comes to %s',
  (timezone) => {
    // 10:00 UTC is midnight in Honolulu and 23:00 in Auckland in January, so these two are the
    // tight cases.
    expect(new TZDateMini(lastingDay(monday).getTime(), timezone).getDate()).toBe(monday.getDate())
  },
)
