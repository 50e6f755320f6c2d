/*
 * Builds the yup schemas for one date and for a pair of them. Each hands its value to a plain
 * function that checks step by step and returns the first message, or undefined to let the value
 * pass. A range is checked for presence, calendar and order before each end goes through the check
 * of a single date, which applies the bounds.
 */
import type { DayBounds } from '@habitra/utils'
import { getDayError } from '@habitra/utils/schemas'
import { array, number, object } from 'yup'
import { getDaysInMonth } from './dateKeys'
import { fromDateObject, isFullDate, type DateObject } from './dateValues'

// An absent value passes each schema: a form adds `required()` where it needs one.

const invalidDate = 'Must be a valid date'
const invalidRange = 'Must be a valid date range'

/**
 * The month has to be checked as well: `getDaysInMonth(13, 2024)` rolls over into January and
 * answers 31.
 */
const isOnCalendar = ({ month, day, year }: Required<DateObject>) =>
  month >= 1 && month <= 12 && day >= 1 && day <= getDaysInMonth(month, year)

/**
 * The order decides which message is shown, and a part of 0 counts as missing.
 */
function getDateError(value: DateObject, bounds: DayBounds): string | undefined {
  if (!value.month) return 'Please select a month'
  if (!value.day) return 'Please select a day'
  if (!isFullDate(value)) return 'Please select a year'
  // Has to come before `fromDateObject`, which would turn 02/30/2024 into March 1st.
  if (!isOnCalendar(value)) return 'Invalid date'
  return getDayError(fromDateObject(value), bounds, invalidDate)
}

function getRangeError([start, end, ...more]: DateObject[], bounds: DayBounds): string | undefined {
  if (!start || !end || more.length) return 'Please select start and end date'
  if (!isFullDate(start)) return `Please select a valid start${isFullDate(end) ? '' : ' and end'} date`
  if (!isFullDate(end)) return 'Please select a valid end date'
  if (!isOnCalendar(start)) return 'Invalid start date'
  if (!isOnCalendar(end)) return 'Invalid end date'
  // Both are at midnight, so a range of one day compares as equal and passes.
  if (fromDateObject(start) > fromDateObject(end)) return 'Start date must be before end date'
  // The field shows nothing of what its ends report for themselves.
  return getDateError(start, bounds) ?? getDateError(end, bounds)
}

/** For the value of a `DateInputField`. */
export const yupDateObject = (bounds: DayBounds = {}) =>
  object({
    month: number().min(1).max(12),
    day: number().min(1).max(31),
    year: number(),
  })
    .default(undefined)
    .nullable()
    .typeError(invalidDate)
    .test('date', invalidDate, (value, { createError }) => {
      const message = value ? getDateError(value, bounds) : undefined
      return message === undefined || createError({ message })
    })

/** For the value of a `DateRangeInputField`. */
export const yupDateRangeObject = (bounds: DayBounds = {}) =>
  array()
    .of(yupDateObject(bounds))
    .min(2)
    .max(2)
    .nullable()
    .typeError(invalidRange)
    .test('dateRange', invalidRange, (value, { createError }) => {
      // An end that is null becomes an empty record and is reported as not selected.
      const message = value
        ? getRangeError(
            value.map((end) => end ?? {}),
            bounds,
          )
        : undefined
      return message === undefined || createError({ message })
    })
