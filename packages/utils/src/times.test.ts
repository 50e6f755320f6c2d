import { getCurrentTime, getTimeFormatted } from './times'

test.each([
  ['00:05', '12:05 AM'],
  ['12:30', '12:30 PM'],
  ['13:07', '01:07 PM'],
  ['23:59', '11:59 PM'],
])('%s is %s', (time, text) => {
  expect(getTimeFormatted(time)).toBe(text)
})

test('a time has two digits on each side', () => {
  expect(() => getTimeFormatted('7:30')).toThrow('Invalid Time')
  expect(getCurrentTime(new Date(2025, 0, 1, 7, 5))).toBe('07:05')
})
