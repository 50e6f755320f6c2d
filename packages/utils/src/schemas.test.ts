import type { Schema } from 'yup'
import { yupColor, yupCurrency, yupDate, yupIntlPhone, yupPhone, yupTime } from './schemas'

const errorOf = (schema: Schema, value: unknown): Promise<string | undefined> =>
  schema.validate(value).then(
    () => undefined,
    (error: Error) => error.message,
  )

const minDate = new Date(2025, 0, 10)
const maxDate = new Date(2025, 0, 20)
const format = 'Must be in format mm/dd/yyyy'
const time = 'Must be in format 01:00 PM and a valid time'
const region = 'Must be a valid phone number for region US'
const international = 'Must be a valid phone number for this region'

test.each([
  ['color', yupColor(), '#fff', undefined],
  ['color', yupColor(), 'fff', 'Enter a valid hex color'],
  ['color', yupColor(), '', 'Enter a valid hex color'],
  ['amount', yupCurrency(), 'abc', 'Must be a valid currency amount'],
  ['amount', yupCurrency(), 0, 'Must be more than zero'],
  ['amount', yupCurrency(), 0.01, undefined],
  ['date', yupDate(), '12/31/2024', undefined],
  ['date', yupDate(), '', `${format} and a valid date`],
  ['date', yupDate(), '2024-12-31', format],
  ['date', yupDate(), '02/30/2024', 'Must be a valid date'],
  ['date with more around it', yupDate(), '12/31/20245', 'Must be a valid date'],
  ['date of another format', yupDate({ format: 'dd/mm/yyyy' }), '31/12/2024', undefined],
  ['early date', yupDate({ minDate }), '01/05/2025', 'Date must be on or after 01/10/2025'],
  ['late date', yupDate({ maxDate, format: 'yyyy-mm-dd' }), '2025-01-25', 'Date must be on or before 2025-01-20'],
  ['date', yupDate({ minDate, maxDate }), '01/25/2025', 'Date must be between 01/09/2025 and 01/21/2025'],
  ['refused date', yupDate({ filterDate: () => false }), '01/25/2025', `${format} and a valid date`],
  ['time', yupTime(), '01:00 PM', undefined],
  ['time', yupTime(), '13:00 PM', time],
  ['time', yupTime(), '', time],
  ['phone', yupPhone(), '(213) 373-4253', undefined],
  ['phone', yupPhone(), '21337', region],
  ['phone', yupPhone(), '', region],
  ['phone of no region', yupPhone('XX'), '2133734253', 'Must be a valid phone number.'],
  ['international phone', yupIntlPhone(), '', undefined],
  ['international phone', yupIntlPhone(), '+34 612 34 56 78', undefined],
  ['national phone', yupIntlPhone(), '2133734253', international],
  ['short international phone', yupIntlPhone(), '+1 21337', international],
])('%s: %s', async (_kind, schema, value, message) => {
  expect(await errorOf(schema, value)).toBe(message)
})

test.each([yupColor(), yupDate(), yupTime(), yupPhone(), yupPhone('XX'), yupIntlPhone()])(
  'an absent value passes until it is required',
  async (schema) => {
    expect(await errorOf(schema, undefined)).toBeUndefined()
    expect(await errorOf(schema, null)).toBeUndefined()
    expect(await errorOf(schema.required('Needed'), null)).toBe('Needed')
  },
)
