import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { EUDateRegex, ISODateRegex, TimeRegex, USDateRegex } from './patterns'

export type DateInputFormat = 'mm/dd/yyyy' | 'dd/mm/yyyy' | 'yyyy-mm-dd'

/** Each pattern with the order in which its groups make an ISO date. */
const formats: Record<DateInputFormat, [pattern: RegExp, iso: string]> = {
  'mm/dd/yyyy': [USDateRegex, '$3-$1-$2'],
  'dd/mm/yyyy': [EUDateRegex, '$3-$2-$1'],
  'yyyy-mm-dd': [ISODateRegex, '$1-$2-$3'],
}

/** The first date of the format in a text: how it is written there, and the day, invalid when no calendar has it. */
export function findDate(text: string, format: DateInputFormat): { written: string; date: Date } | undefined {
  const [pattern, iso] = formats[format]
  const written = text.match(pattern)?.[0]
  return written === undefined ? undefined : { written, date: parseISO(written.replace(pattern, iso)) }
}

/** Whether the text holds a date that exists. */
export const isValidDateInput = (text: string | null | undefined, format: DateInputFormat = 'mm/dd/yyyy'): boolean =>
  isValid(findDate(text ?? '', format)?.date)

export function isValidTimeInput(text: string): boolean {
  const [, hours, minutes] = text.match(TimeRegex) ?? []
  return Number(hours) <= 12 && Number(minutes) <= 59
}

/** The first US date in the text as "yyyy-mm-dd"; whether that day exists is not looked at. */
export const USToISODateString = (text: string | null | undefined): string | undefined =>
  text?.match(USDateRegex)?.[0].replace(USDateRegex, '$3-$1-$2')
