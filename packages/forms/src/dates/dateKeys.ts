/* What typing does to a date whose parts stand in boxes of their own. */
import { padNumber } from '@habitra/utils'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { fromDateObject, type DateStringObject } from './dateValues'

const getMonth = ({ month }: DateStringObject) => (month ? Number(month) : new Date().getMonth() + 1)
const getYear = ({ year }: DateStringObject) => (year ? Number(year) : new Date().getFullYear())

export const getDaysInMonth = (month: number, year: number) =>
  fromDateObject({ month: month + 1, day: 0, year }).getDate()

/** No later than the month ends; a day that isn't there yet stays away. */
const fitDay = (value: DateStringObject, month: number, year: number): DateStringObject =>
  Number(value.day) > 0 ? { ...value, day: padNumber(Math.min(Number(value.day), getDaysInMonth(month, year))) } : value

type Step = (value: DateStringObject) => DateStringObject

export const incrementDay: Step = (value) => {
  const next = Number(value.day ?? 0) + 1
  return { ...value, day: padNumber(next > getDaysInMonth(getMonth(value), getYear(value)) ? 1 : next) }
}

export const decrementDay: Step = (value) => {
  const next = Number(value.day ?? 0) - 1
  return { ...value, day: padNumber(next < 1 ? getDaysInMonth(getMonth(value), getYear(value)) : next) }
}

const setMonth = (value: DateStringObject, month: number): DateStringObject => ({
  ...fitDay(value, month, getYear(value)),
  month: padNumber(month),
})

export const incrementMonth: Step = (value) => setMonth(value, (Number(value.month ?? 0) % 12) + 1)
export const decrementMonth: Step = (value) => setMonth(value, Math.max(Number(value.month ?? 0) - 1, 0) || 12)

const setYear = (value: DateStringObject, year: number): DateStringObject => ({
  ...fitDay(value, getMonth(value), year),
  year: padNumber(year),
})

export const incrementYear: Step = (value) => setYear(value, getYear(value) + 1)
export const decrementYear: Step = (value) => setYear(value, getYear(value) - 1)

interface Typing {
  value: DateStringObject
  /** Takes the keyboard on to the next part. */
  focusInput: (part: 'day' | 'year') => void
}

/** A digit, or "Backspace", which empties the part. */
type KeyRule<Context = Typing> = (key: string, context: Context) => DateStringObject

export const keyPressMonth: KeyRule = (key, { value, focusInput }) => {
  if (key === 'Backspace') return { ...value, month: undefined }
  const canBeTwelve = value.month === '01' && key <= '2'
  // After a 0 of its own, a 1 is January and waits for nothing.
  if (canBeTwelve || (value.month === '00' && key > '0') || (value.month !== '01' && key > '1')) focusInput('day')
  return { ...value, month: canBeTwelve ? `1${key}` : padNumber(key) }
}

export const keyPressDay: KeyRule = (key, { value, focusInput }) => {
  if (key === 'Backspace') return { ...value, day: undefined }
  if (!value.day) {
    if (key >= '4') focusInput('year')
    return { ...value, day: padNumber(key) }
  }
  // The year comes last: until all of it is there, February may have its 29th.
  const year = value.year?.length === 4 ? Number(value.year) : 2000
  const lastDay = value.month ? getDaysInMonth(Number(value.month), year) : 31
  const day = Number(value.day + key)
  if (day > lastDay) return { ...value, day: padNumber(key) }
  focusInput('year')
  return { ...value, day: padNumber(day) }
}

export const keyPressYear: KeyRule<Pick<Typing, 'value'>> = (key, { value }) => {
  if (key === 'Backspace') return { ...value, year: undefined }
  const { year = '' } = value
  const typed = { ...value, year: year.length < 4 ? year + key : key }
  // Only a leap year has the day that was entered before it.
  return typed.year.length === 4 && value.month === '02' && value.day === '29'
    ? fitDay(typed, 2, Number(typed.year))
    : typed
}

const pastedDates = [
  /^(?<month>\d\d)([/-])(?<day>\d\d)\2(?<year>\d{4})$/,
  /^(?<year>\d{4})([/-])(?<month>\d\d)\2(?<day>\d\d)$/,
]

/** The parts of a whole date; nothing for any other text. */
export function handlePaste(text: string): Required<DateStringObject> | undefined {
  const groups = pastedDates.map((pattern) => pattern.exec(text)?.groups).find(Boolean)
  if (!groups) return undefined
  const { month = '', day = '', year = '' } = groups
  return isValid(parseISO(`${year}-${month}-${day}`)) ? { month, day, year } : undefined
}
