import { yupIntlPhone } from '@habitra/utils/schemas'
import { addHours, differenceInMinutes, startOfDay } from 'date-fns'
import { array, date, number, object, string, type TestContext } from 'yup'
import type { Timezone } from '../../../hooks/useTimezone'
import type { AccessFormValues } from '../../../utils/accessItems'
import { guestFieldNames, type GuestActivationType } from '../../../utils/unitAccess'
import { toDayAndTime, toMoment } from '../doorTimes'
import { localeStrings, type english } from './validationStrings'

/** Read when a rule fails: the language can change while the form is open. */
const say = (key: keyof typeof english) => () => localeStrings[key]

const isEmpty = (text: unknown) => !text

/** The rules of each field by itself: for every guest, and for those who can't come in at any time. */
export const accessFormFields = {
  common: {
    firstName: string().trim().required(say('validate_first_name')),
    lastName: string().trim().required(say('validate_last_name')),
    phone: yupIntlPhone().when('email', {
      is: isEmpty,
      then: (phone) => phone.required(say('validate_mobile')),
    }),
    email: string()
      .email(say('validate_email_must_be_valid'))
      .when('phone', {
        is: isEmpty,
        then: (email) => email.required(say('validate_email')),
      }),
  },
  /** Where guests open doors with their phones: no e-mail is asked for, so none stands in for the number. */
  salto: { phone: yupIntlPhone().required(say('validate_mobile')), email: string() },
  temporary: {
    startsAtDate: date().required(say('validate_start_date')),
    startsAtTime: string().required(say('validate_start_time')),
    endsAtDate: date().required(say('validate_end_date')),
    endsAtTime: string().required(say('validate_end_time')),
  },
  recurring: {
    startsAtTime: string().required(say('validate_start_time')),
    endsAtTime: string().required(say('validate_end_time')),
    repeatOn: array().of(number()).required(say('validate_which_days')).min(1, say('validate_one_day')).max(7),
  },
}

interface Limits {
  /** For how long a code may open the door at a time. */
  windowHours: number
  /** On how many days of the week. */
  maxDays: number
  isSalto?: boolean
  timezone?: Timezone
}

export function getValidationSchema(
  kind: GuestActivationType,
  { windowHours, maxDays, isSalto = false, timezone }: Limits,
) {
  const { common, salto, temporary, recurring } = accessFormFields
  const endsAtTime = temporary.endsAtTime
    .test('window', say('validate_time_window'), (end, context) => {
      const { startsAtTime, startsAtDate, endsAtDate } = valuesOf(context)
      return (
        !startsAtTime || !end || isWithinTimeWindow(windowHours, startsAtTime, end, startsAtDate, endsAtDate, timezone)
      )
    })
    .test('order', say('validate_end_time_after_start_time'), (end, context) => {
      const { startsAtTime, startsAtDate, endsAtDate } = valuesOf(context)
      return !startsAtTime || !end || isEndTimeAfterStartTime(startsAtTime, end, startsAtDate, endsAtDate)
    })
  const endsAtDate = temporary.endsAtDate.test('order', say('validate_end_date_after_start_date'), (end, context) =>
    isEndDateAfterStartDate(valuesOf(context).startsAtDate, end),
  )
  const tooManyDays = () => localeStrings.formatString(localeStrings.validate_max_days, maxDays)
  const fields = {
    permanent: {},
    temporary: { ...temporary, endsAtDate, endsAtTime },
    recurring: { ...recurring, endsAtTime, repeatOn: recurring.repeatOn.max(maxDays, tooManyDays) },
  }
  // Each of the two is needed without the other.
  return object().shape({ ...common, ...(isSalto && salto), ...fields[kind] }, [['phone', 'email']])
}

const valuesOf = ({ parent }: TestContext) => parent as AccessFormValues

const minutesOf = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number)
  return hours * 60 + minutes
}

const at = (day: Date, time: string, timezone: Timezone) => toMoment(startOfDay(day), time, timezone)

export function isWithinTimeWindow(
  windowHours: number,
  startTime: string,
  endTime: string,
  startDate?: Date,
  endDate?: Date,
  timezone?: Timezone,
) {
  const minutes =
    startDate && endDate
      ? differenceInMinutes(at(endDate, endTime, timezone), at(startDate, startTime, timezone))
      : minutesOf(endTime) - minutesOf(startTime)
  return minutes <= windowHours * 60
}

export function isEndTimeAfterStartTime(startTime: string, endTime: string, startDate?: Date, endDate?: Date) {
  const isLaterDay = startDate && endDate && startOfDay(startDate) < startOfDay(endDate)
  return isLaterDay || minutesOf(startTime) < minutesOf(endTime)
}

export const isEndDateAfterStartDate = (startDate?: Date, endDate?: Date) =>
  startDate !== undefined && endDate !== undefined && startOfDay(startDate) <= startOfDay(endDate)

/** The last day on which a code can end. */
export const getLastEnd = (windowHours: number, startDate: Date, startTime: string | undefined, timezone: Timezone) =>
  toDayAndTime(addHours(at(startDate, startTime || '23:59:00', timezone), windowHours), timezone).day

export const guestInformationKeys: readonly string[] = guestFieldNames
export const guestAvailabilityKeys = ['startsAtTime', 'endsAtTime', 'repeatOn', 'startsAtDate', 'endsAtDate']

export const getHasGuestInfoErrors = (names: readonly string[]) =>
  names.some((name) => guestInformationKeys.includes(name))
export const getHasGuestAvailabilityErrors = (names: readonly string[]) =>
  names.some((name) => guestAvailabilityKeys.includes(name))
