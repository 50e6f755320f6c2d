import { toMoment } from './doorTimes'

test.each([
  ['a day without a midnight', 'America/Santiago', [2027, 9, 5], '10:00:00', '2027-09-05T13:00:00.000Z'],
  ['an hour that is left out', 'America/Chicago', [2027, 3, 14], '02:30:00', '2027-03-14T08:30:00.000Z'],
  ['an hour that comes twice', 'America/Chicago', [2027, 11, 7], '01:30:00', '2027-11-07T06:30:00.000Z'],
  ['the evening of that day', 'America/Chicago', [2027, 11, 7], '18:00:00', '2027-11-08T00:00:00.000Z'],
] as const)('%s by the clock at the doors', (_what, timezone, [year, month, date], time, moment) => {
  expect(toMoment(new Date(year, month - 1, date), time, timezone).toISOString()).toBe(moment)
})
