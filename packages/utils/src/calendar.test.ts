import { dateStringAsYouType, getActiveMonth, getCalendarDays, handleCalendarDatePress, isDayInvalid } from './calendar'

const january = (day: number) => new Date(2025, 0, day)

test.each([
  ['1', 'MM/dd/yyyy', '1'],
  ['123', 'MM/dd/yyyy', '12/3'],
  ['12/31/20259', 'MM/dd/yyyy', '12/31/2025'],
  ['202512', 'yyyy-MM-dd', '2025-12'],
  ['2/', 'MM/dd/yyyy', '02'],
  ['12/3-', 'MM/dd/yyyy', '12/03'],
  ['12/', 'MM/dd/yyyy', '12'],
  ['0/', 'MM/dd/yyyy', '0'],
  ['202-', 'yyyy-MM-dd', '202'],
])('%s typed as %s reads %s', (typed, format, text) => {
  expect(dateStringAsYouType(typed, format)).toBe(text)
})

test('a date is typed in two formats only', () => {
  expect(() => dateStringAsYouType('1', 'dd/MM/yyyy')).toThrow('invalid format')
})

test('the month on show is January when asked for, not the current one', () => {
  expect(getActiveMonth(0, new Date(2025, 2, 15))).toEqual(january(1))
  expect(getActiveMonth(undefined, new Date(2025, 2, 15))).toEqual(new Date(2025, 2, 1))
})

test.each([
  ['a month that begins on the day before the week does', new Date(2025, 5, 1), 1, new Date(2025, 4, 26)],
  ['a month that begins with the week', new Date(2025, 5, 1), 0, new Date(2025, 5, 1)],
  ['four weeks exactly', new Date(2027, 1, 1), 1, new Date(2027, 1, 1)],
] as const)('six weeks: %s', (_why, activeMonth, startOfWeekDayIndex, first) => {
  const days = getCalendarDays({ activeMonth, startOfWeekDayIndex })
  expect(days[0]).toEqual(first)
  expect(days[41]).toEqual(new Date(first.getFullYear(), first.getMonth(), first.getDate() + 41))
})

test.each([
  ['the first press', { date: january(5) }, [january(5)]],
  ['a later day ends the range', { date: january(9), selectedDateStart: january(5) }, [january(5), january(9)]],
  ['an earlier day becomes the start', { date: january(2), selectedDateStart: january(5) }, [january(2), january(5)]],
  [
    'the start again is a range of a day',
    { date: january(5), selectedDateStart: january(5) },
    [january(5), january(5)],
  ],
  [
    'a full range makes way for a new one',
    { date: january(7), selectedDateStart: january(5), selectedDateEnd: january(9) },
    [january(7), undefined],
  ],
  ['an end alone stays', { date: january(7), selectedDateEnd: january(9) }, undefined],
  ['a disabled day', { date: january(7), isDisabled: true }, undefined],
])('pressing a day: %s', (_why, press, selection) => {
  expect(handleCalendarDatePress(press)).toEqual(selection)
})

test.each([
  ['the bounds themselves are valid', january(20), { minDate: january(10), maxDate: january(20) }, [false]],
  ['before both bounds', january(5), { minDate: january(10), maxDate: january(20) }, [true, 'minMax']],
  ['after both bounds', january(25), { minDate: january(10), maxDate: january(20) }, [true, 'minMax']],
  ['before the only bound', january(5), { minDate: new Date(2025, 0, 10, 12) }, [true, 'min']],
  ['on the bound, at an earlier time', january(10), { minDate: new Date(2025, 0, 10, 12) }, [false]],
  ['after the only bound', january(25), { maxDate: january(20) }, [true, 'max']],
  [
    'not among the days to choose',
    january(15),
    { includeDates: [january(12)], maxDate: january(20) },
    [true, 'include'],
  ],
  ['excluded, whatever the time', january(12), { excludeDates: [new Date(2025, 0, 12, 9)] }, [true, 'exclude']],
  ['the filter comes first', january(25), { filterDate: () => false, maxDate: january(20) }, [true, 'filter']],
] as const)('valid days: %s', (_why, day, bounds, result) => {
  expect(isDayInvalid(day, bounds)).toEqual(result)
})
