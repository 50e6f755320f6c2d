import { padNumber } from '@habitra/utils'

/** A date as it is being typed: a part that isn't there yet is absent, or 0 after a first digit of 0. */
export interface DateObject {
  /** 1 is January. */
  month?: number
  day?: number
  year?: number
}

/** The same as a field shows it. */
export type DateStringObject = { [Part in keyof DateObject]?: string }

/** The start and the end. An end of which nothing was entered is an empty record. */
export type DateRangeValue = [start: DateObject, end: DateObject]

export const isAbsent = (value: unknown): value is null | undefined => value === null || value === undefined

export const isDateValue = (value?: DateObject | null): value is Required<DateObject> =>
  Boolean(value?.month && value.day && value.year)

/** A year of fewer digits is still being typed. */
export const isFullDate = (value?: DateObject | null): value is Required<DateObject> =>
  isDateValue(value) && value.year >= 1000

export const toDateObject = (date: Date): Required<DateObject> => ({
  month: date.getMonth() + 1,
  day: date.getDate(),
  year: date.getFullYear(),
})

/** A day past the end of its month is one of the next. */
export function fromDateObject({ month, day, year }: Required<DateObject>): Date {
  const date = new Date(0)
  // Together with a month, the constructor takes a year below 100 for one of the last century.
  date.setFullYear(year, month - 1, day)
  date.setHours(0, 0, 0, 0)
  return date
}

export function numberValuesToStringObject({ month, day, year }: DateObject = {}): DateStringObject {
  const write = (part: number | undefined, toText: (part: number) => string) =>
    isAbsent(part) || Number.isNaN(part) ? undefined : toText(part)
  return { month: write(month, padNumber), day: write(day, padNumber), year: write(year, String) }
}

/** Nothing when all parts are empty. */
export function stringObjectToNumberValues({ month, day, year }: DateStringObject): DateObject | undefined {
  if (!month && !day && !year) return undefined
  const read = (part?: string) => (part ? Number(part) : undefined)
  return { month: read(month), day: read(day), year: read(year) }
}

/** An end that isn't complete has no date. */
export function fromDateRangeValue(range?: Readonly<DateRangeValue> | null): [start?: Date, end?: Date] {
  const [start, end] = range ?? []
  if (!start || !end) return [undefined, undefined]
  return [isDateValue(start) ? fromDateObject(start) : undefined, isDateValue(end) ? fromDateObject(end) : undefined]
}

export const toDateRangeValue = (dates?: readonly [start: Date, end: Date] | null): DateRangeValue =>
  dates ? [toDateObject(dates[0]), toDateObject(dates[1])] : [{}, {}]
