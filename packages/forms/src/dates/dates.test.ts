/*
 * Checks the date and time helpers without rendering a field. Typing is replayed key by key
 * through the key rules, with the value going to numbers and back after each key as the state of a
 * field would. Arrow steps, pasting and conversions are called directly. The schemas are run
 * through `errorOf`, which picks out the one message that belongs to the whole value. The clock is
 * fixed, because steps on a date without a month or year fall back on today.
 */
import type { Schema } from 'yup'
import {
  decrementDay,
  decrementMonth,
  handlePaste,
  incrementDay,
  incrementMonth,
  incrementYear,
  keyPressDay,
  keyPressMonth,
  keyPressYear,
} from './dateKeys'
import { yupDateObject, yupDateRangeObject } from './dateSchemas'
import {
  fromDateObject,
  fromDateRangeValue,
  numberValuesToStringObject,
  stringObjectToNumberValues,
  toDateObject,
  type DateObject,
} from './dateValues'
import { yupTime } from './timeSchema'

// Month 1 is February here, so an empty day steps back to 28, the last day of February 2026.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 1, 10) }))

/**
 * Keyed by the names that `focusInput` receives, so the part in focus picks the rule for the next
 * key.
 */
const rules = { month: keyPressMonth, day: keyPressDay, year: keyPressYear }

/** Types key by key, as the boxes of a field do it, and says where the keyboard ends up. */
function type(keys: string, from?: DateObject, start: keyof typeof rules = 'month') {
  // Kept as numbers between the keys, so a first 0 has to survive as 0 and come back as "00".
  let value = from
  let part = start
  for (const key of keys) {
    // The rule for this key is already chosen when `part` changes, so the move counts from the
    // next key on.
    const focusInput = (next: keyof typeof rules) => (part = next)
    value = stringObjectToNumberValues(rules[part](key, { value: numberValuesToStringObject(value), focusInput }))
  }
  // Absent parts are written as nothing, which gives results such as "07// month".
  const { month = '', day = '', year = '' } = numberValuesToStringObject(value)
  return `${month}/${day}/${year} ${part}`
}

// In "742024" the 7 can't begin a month of two digits and the 4 can't begin a day, so each moves
// on at once. In "0230" the year is missing and 2000 stands in for it, which allows 29 days: 30 is
// too many, so the 0 begins the day anew as "00" and the focus stays.
test.each([
  ['a date runs through all boxes', '12252024', undefined, '12/25/2024 year'],
  ['digits that can only be a whole part go on at once', '742024', undefined, '07/04/2024 year'],
  ['January is one digit or two', '01152024', undefined, '01/15/2024 year'],
  ['a 1 waits for its second digit', '1', undefined, '01// month'],
  ['which may not fit', '17', undefined, '07// month'],
  ['the year that decides on February 29th comes last', '02292028', undefined, '02/29/2028 year'],
  ['a year without that day takes the one before', '02292027', undefined, '02/28/2027 year'],
  ['a year that is there already decides at once', '0229', { year: 2027 }, '02/09/2027 day'],
  ['one that is half typed does not', '0229', { year: 202 }, '02/29/202 year'],
  ['no month has a 30th of February', '0230', undefined, '02/00/ day'],
  ['a fifth digit begins the year anew', '122520243', undefined, '12/25/3 year'],
])('typing: %s', (_why, keys, from, result) => {
  expect(type(keys, from)).toBe(result)
})

test('Backspace empties its own part, and the last one leaves no date', () => {
  const typing = { value: { month: '03', day: '05' }, focusInput: jest.fn() }
  // `toEqual` takes a key that holds undefined as absent, so the emptied `day` need not be listed.
  expect(keyPressDay('Backspace', typing)).toEqual({ month: '03' })
  expect(stringObjectToNumberValues(keyPressMonth('Backspace', { ...typing, value: { month: '03' } }))).toBeUndefined()
  expect(typing.focusInput).not.toHaveBeenCalled()
})

// The month wraps by remainder: 12 % 12 + 1 is 1. A day is cut to the new month's length, so 31
// becomes 28 in February 2023, while an empty day is left alone.
test.each([
  ['the day turns at the end of its month', incrementDay, '04/30/2024', '04/01/2024'],
  ['and at its beginning', decrementDay, '02/01/2024', '02/29/2024'],
  ['the first step into an empty day, of this month', decrementDay, '//', '/28/'],
  ['the month turns at the end of the year', incrementMonth, '12/31/2024', '01/31/2024'],
  ['a month of 0 comes before January', decrementMonth, '00//', '12//'],
  ['a shorter month takes its last day', incrementMonth, '01/31/2023', '02/28/2023'],
  ['so does a shorter year', incrementYear, '02/29/2024', '02/28/2025'],
])('arrow keys: %s', (_why, step, from, result) => {
  // Splitting "//" gives empty texts rather than undefined, so the steps have to take both as a
  // missing part.
  const [month, day, year] = from.split('/')
  const stepped = step({ month, day, year })
  expect([stepped.month, stepped.day, stepped.year].join('/')).toBe(result)
})

// Both separators must be the same, which rules out "02/10-2024". The 13th month and February 30th
// fit the pattern and fail later, when the date is parsed.
test.each([
  ['02/10/2024', true],
  ['02-10-2024', true],
  ['2024-02-10', true],
  ['2024/02/10', true],
  ['02/10-2024', false],
  ['2/10/2024', false],
  ['13/01/2024', false],
  ['02/30/2024', false],
])('%s is pasted as a date: %s', (text, isDate) => {
  expect(handlePaste(text)).toEqual(isDate ? { month: '02', day: '10', year: '2024' } : undefined)
})

test('a year that is only half typed stays in its own century', () => {
  // Given to the `Date` constructor together with a month, 24 would become 1924.
  expect(toDateObject(fromDateObject({ month: 1, day: 2, year: 24 }))).toEqual({ month: 1, day: 2, year: 24 })
  // The end that is missing doesn't take the finished start with it.
  expect(fromDateRangeValue([{ month: 1, day: 2, year: 2024 }, {}])).toEqual([new Date(2024, 0, 2), undefined])
})

/**
 * With `abortEarly` off, the parts report their own failures next to the whole value: a day of 0
 * also breaks `min(1)` under the path "day". The error without a path is the one from the schema's
 * own test.
 */
const errorOf = (schema: Schema, value: unknown) =>
  schema.validate(value, { abortEarly: false }).then(
    () => undefined,
    ({ inner }: { inner: { path: string; message: string }[] }) => inner.find(({ path }) => !path)?.message,
  )

const march = (day: number, year = 2024) => ({ month: 3, day, year })
const minDate = new Date(2024, 2, 10)
const maxDate = new Date(2024, 2, 20)
/**
 * Lies between the two limits, so in the range that ends too late only the end can fail.
 */
const start = march(12)

// With two limits the message names the days just outside them, March 9th and 21st, but with one
// limit it names the limit itself. A minimum of 9:30 holds back 9:15 and lets 10:15 pass, since
// its minutes count in its own hour alone.
test.each([
  ['a field without a value', yupDateObject(), undefined, undefined],
  ['a date', yupDateObject(), march(5), undefined],
  ['only a month', yupDateObject(), { month: 3 }, 'Please select a day'],
  ['a day of 0', yupDateObject(), march(0), 'Please select a day'],
  ['a year of two digits', yupDateObject(), march(5, 24), 'Please select a year'],
  ['a day that the month lacks', yupDateObject(), { month: 2, day: 30, year: 2024 }, 'Invalid date'],
  ['a day too early', yupDateObject({ minDate }), march(5), 'Date must be on or after 03/10/2024'],
  [
    'one of two limits',
    yupDateObject({ minDate, maxDate }),
    march(25),
    'Date must be between 03/09/2024 and 03/21/2024',
  ],
  ['an excluded day', yupDateObject({ excludeDates: [minDate] }), march(10), 'Must be a valid date'],
  ['a range of one day', yupDateRangeObject(), [start, start], undefined],
  ['an empty range', yupDateRangeObject(), [{}, {}], 'Please select a valid start and end date'],
  ['no start', yupDateRangeObject(), [{}, start], 'Please select a valid start date'],
  ['an end in a half-typed year', yupDateRangeObject(), [start, march(15, 20)], 'Please select a valid end date'],
  ['a range turned round', yupDateRangeObject(), [start, march(5)], 'Start date must be before end date'],
  [
    'a range that ends too late',
    yupDateRangeObject({ maxDate }),
    [start, march(25)],
    'Date must be on or before 03/20/2024',
  ],
  ['midnight', yupTime(), { hour: 0, minute: 0 }, undefined],
  ['no time yet', yupTime(), {}, 'hour & minute values are missing'],
  ['no minutes', yupTime(), { hour: 9 }, 'minute value is missing'],
  ['an early hour', yupTime({ min: { hour: 13 } }), { hour: 9, minute: 0 }, 'hour must be after or on 1PM'],
  [
    'a late hour',
    yupTime({ is24Hour: true, max: { hour: 13 } }),
    { hour: 14, minute: 0 },
    'hour must be less than or equal to 13',
  ],
  [
    'minutes off the grid',
    yupTime({ minuteInterval: '15' }),
    { hour: 10, minute: 20 },
    "minute must be in 15 minute interval's",
  ],
  ['minutes of a later hour', yupTime({ min: { hour: 9, minute: 30 } }), { hour: 10, minute: 15 }, undefined],
  [
    'minutes of the first hour',
    yupTime({ min: { hour: 9, minute: 30 } }),
    { hour: 9, minute: 15 },
    'minute must be greater than or equal to 30',
  ],
])('a form says of %s', async (_what, schema, value, message) => {
  // Undefined means that the value passed.
  expect(await errorOf(schema as Schema, value)).toBe(message)
})
