import { groupConsecutiveSchedules, roundEndTime } from './openingHours'

test.each([
  ['17:00', '17:00'],
  ['17:30:00', '17:30:00'],
  ['12:59:00', '12:59:00'],
  ['17:59', '18:00:00'],
  ['17:30:15', '17:30:00'],
  ['17:59:30', '18:00:00'],
  ['23:59:59', '00:00:00'],
])('a day that ends at %s ends at %s', (written, shown) => expect(roundEndTime(written)).toBe(shown))

const hours = (days: number[], start_time = '09:00', end_time = '17:00') => ({ days, start_time, end_time })
const weekdays = hours([1, 2, 3, 4, 5])

test.each([
  ['every day', [hours([0, 1, 2, 3, 4, 5, 6])], 0, ['0-6 09:00']],
  [
    'the weekend is one stretch across the end of the week',
    [weekdays, hours([0, 6], '10:00')],
    0,
    ['6-0 10:00', '1-5 09:00'],
  ],
  [
    'where the week starts on Monday it stands at its end',
    [weekdays, hours([0, 6], '10:00')],
    1,
    ['1-5 09:00', '6-0 10:00'],
  ],
  ['a closed day between', [hours([1, 2, 3, 5])], 0, ['1-3 09:00', '5-5 09:00']],
  ['a group that ends when it begins opens nothing', [hours([2], '09:00', '09:00'), hours([4])], 0, ['4-4 09:00']],
])('%s', (_why, schedules, weekStartsOn, expected) => {
  const open = groupConsecutiveSchedules(schedules, { weekStartsOn }).filter(({ start_time }) => start_time)
  expect(open.map(({ from, to, start_time }) => `${from}-${to} ${start_time}`)).toEqual(expected)
})
