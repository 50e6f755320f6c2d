import { addDays } from 'date-fns/addDays'
import { format as formatDate } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { subDays } from 'date-fns/subDays'
import { number, string } from 'yup'
import { isDayInvalid, type DayBounds } from './calendar'
import { findDate, isValidTimeInput, type DateInputFormat } from './dateInput'
import { loadPhoneNumbers } from './loadPhoneNumbers'
import { ColorRegex } from './patterns'

// An absent value passes each text schema: a form adds `required()` where it needs one. The empty text is a fault, but for
// `yupIntlPhone`. All messages are in English.

export const yupColor = () =>
  string()
    .nullable()
    .test('color', 'Enter a valid hex color', (value) => value == null || ColorRegex.test(value))

export const yupCurrency = () =>
  number().typeError('Must be a valid currency amount').moreThan(0, 'Must be more than zero')

/** The fault of a typed date, nothing when it is a day that may be chosen. */
function getDateError(text: string, format: DateInputFormat, bounds: DayBounds): string | undefined {
  const found = findDate(text, format)
  if (!found) return text ? `Must be in format ${format}` : `Must be in format ${format} and a valid date`
  if (found.written !== text || !isValid(found.date)) return 'Must be a valid date'

  return getDayError(found.date, bounds, `Must be in format ${format} and a valid date`, format)
}

/** Why a day may not be chosen, nothing when it may. Rules that have no words of their own share `otherwise`. */
export function getDayError(
  day: Date,
  bounds: DayBounds,
  otherwise: string,
  format: DateInputFormat = 'mm/dd/yyyy',
): string | undefined {
  const write = (date: Date) => formatDate(date, format.replace('mm', 'MM'))
  const { minDate, maxDate } = bounds
  const [invalid, reason] = isDayInvalid(day, bounds)
  if (!invalid) return undefined
  if (reason === 'minMax' && minDate && maxDate) {
    return `Date must be between ${write(subDays(minDate, 1))} and ${write(addDays(maxDate, 1))}`
  }
  if (reason === 'min' && minDate) return `Date must be on or after ${write(minDate)}`
  if (reason === 'max' && maxDate) return `Date must be on or before ${write(maxDate)}`
  return otherwise
}

export const yupDate = ({ format = 'mm/dd/yyyy', ...bounds }: DayBounds & { format?: DateInputFormat } = {}) =>
  string()
    .nullable()
    .test('date', (value, { createError }) => {
      const message = value == null ? undefined : getDateError(value, format, bounds)
      return message === undefined || createError({ message })
    })

/** A number written with "+" and its country's calling code; the empty text passes, too. */
export const yupIntlPhone = () =>
  string()
    .nullable()
    .test('phone', 'Must be a valid phone number for this region', async (value) => {
      if (!value) return true
      const { isInternationalPhone } = await loadPhoneNumbers()
      return isInternationalPhone(value)
    })

/** A number of the region, written with or without its calling code. */
export const yupPhone = (region = 'US') =>
  string()
    .nullable()
    .test('phone', async (value, { createError }) => {
      if (value == null) return true
      const { isPhoneOfRegion } = await loadPhoneNumbers()
      const valid = isPhoneOfRegion(value, region)
      const message =
        valid === undefined ? 'Must be a valid phone number.' : `Must be a valid phone number for region ${region}`
      return valid || createError({ message })
    })

export const yupTime = () =>
  string()
    .nullable()
    .test('time', 'Must be in format 01:00 PM and a valid time', (value) => value == null || isValidTimeInput(value))
