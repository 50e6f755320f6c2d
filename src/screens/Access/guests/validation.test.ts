import { ValidationError } from 'yup'
import type { GuestActivationType } from '../../../utils/unitAccess'
import { getLastEnd, getValidationSchema } from './validation'

const day = (date: number, hours = 0) => new Date(2026, 0, date, hours)
const guest = { firstName: 'Mia', lastName: 'Novak', phone: '', email: 'mia@example.com' }
const time = (startsAtTime: string, endsAtTime: string) => ({ startsAtTime, endsAtTime })
const dates = (startsAtDate?: Date, endsAtDate?: Date) => ({ startsAtDate, endsAtDate })

/** The first message of each field that fails. */
async function getFaults(kind: GuestActivationType, values: object, home = {}) {
  try {
    await getValidationSchema(kind, { windowHours: 24, maxDays: 2, ...home }).validate(
      { ...guest, ...values },
      { abortEarly: false },
    )
    return {}
  } catch (error) {
    if (!ValidationError.isError(error)) throw error
    const entries = error.inner.map(({ path, message }) => [path, message] as const)
    return Object.fromEntries(entries.reverse())
  }
}

const phone = "Please enter the guest's mobile phone"
const window = { endsAtTime: 'Please make sure times are within valid time window' }
const order = { endsAtTime: 'Please make sure end time is after start time' }
const startTime = 'Please select a start time'

test.each<[string, GuestActivationType, object, object]>([
  ['an e-mail is enough', 'permanent', {}, {}],
  ['and so is a phone', 'permanent', { email: '', phone: '+15125550101' }, {}],
  ['blanks are no name', 'permanent', { firstName: ' ' }, { firstName: "Please enter the guest's first name" }],
  ['one of the two is needed', 'permanent', { email: '' }, { phone, email: "Please enter the guest's email" }],
  ['a full day', 'temporary', { ...dates(day(5), day(6)), ...time('10:00:00', '10:00:00') }, {}],
  ['a minute more', 'temporary', { ...dates(day(5), day(6)), ...time('10:00:00', '10:01:00') }, window],
  ['back in time', 'temporary', { ...dates(day(5), day(5)), ...time('10:00:00', '09:00:00') }, order],
  [
    'back in time on the untouched day of a stored code',
    'temporary',
    { ...dates(day(5, 9), day(5, 17)), ...time('10:00:00', '09:00:00') },
    order,
  ],
  [
    'an end before the start',
    'temporary',
    { ...dates(day(6), day(5)), ...time('09:00:00', '10:00:00') },
    { endsAtDate: 'Please make sure end date is after start date' },
  ],
  [
    'an end alone',
    'temporary',
    { ...dates(undefined, day(5)), ...time('', '09:00:00') },
    {
      startsAtDate: 'Please select a start date',
      endsAtDate: 'Please make sure end date is after start date',
      startsAtTime: startTime,
    },
  ],
  ['two days a week', 'recurring', { ...time('09:00:00', '17:00:00'), repeatOn: [1, 2] }, {}],
  [
    'three days a week',
    'recurring',
    { ...time('09:00:00', '17:00:00'), repeatOn: [1, 2, 3] },
    { repeatOn: 'Please only pick up to 2 days' },
  ],
  [
    'no day and no start',
    'recurring',
    { ...time('', '17:00:00'), repeatOn: [] },
    { startsAtTime: startTime, repeatOn: 'Please select at least one day' },
  ],
  ['a night', 'recurring', { ...time('22:00:00', '06:00:00'), repeatOn: [1] }, order],
])('%s', async (_why, kind, values, faults) => {
  expect(await getFaults(kind, values)).toEqual(faults)
})

test('an e-mail, which the form then hides, is no way to a guest who opens the door with a phone', async () => {
  expect(await getFaults('permanent', {}, { isSalto: true })).toEqual({ phone })
  expect(await getFaults('permanent', { phone: '+15125550101', email: 'mia' }, { isSalto: true })).toEqual({})
})

test.each([
  ['a full day by the phone’s clock', null, {}],
  ['25 hours where the clocks go back', 'America/Chicago', window],
])('from Saturday to Sunday at the same time: %s', async (_why, timezone, faults) => {
  const values = { ...dates(new Date(2027, 10, 6), new Date(2027, 10, 7)), ...time('10:00:00', '10:00:00') }
  expect(await getFaults('temporary', values, { timezone })).toEqual(faults)
})

test.each([null, 'Asia/Tokyo', 'Pacific/Honolulu'])(
  'a code of twelve hours can end on the next day (%s)',
  (timezone) => {
    const getLastDay = (startTime?: string) => getLastEnd(12, day(5), startTime, timezone).getDate()
    expect([getLastDay('11:00:00'), getLastDay('18:00:00'), getLastDay()]).toEqual([5, 6, 6])
  },
)
