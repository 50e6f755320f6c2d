import { TZDateMini } from '@date-fns/tz/date/mini'
import type { Locale } from 'date-fns'
import { addDays } from 'date-fns/addDays'
import { format } from 'date-fns/format'
import { formatDistanceToNow } from 'date-fns/formatDistanceToNow'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { startOfWeek } from 'date-fns/startOfWeek'

type Created = { created_at?: string | null }

/** The seven names from the first day of the week on (0 is Sunday), one letter each unless the format says more. */
export function getWeekDayNamesAbbr({
  startOfWeekDayIndex = 0,
  formatStr = 'EEEEE',
  locale,
}: { startOfWeekDayIndex?: 0 | 1 | 2 | 3 | 4 | 5 | 6; formatStr?: string; locale?: Locale } = {}): string[] {
  const first = startOfWeek(new Date(), { weekStartsOn: startOfWeekDayIndex })
  return Array.from({ length: 7 }, (_, index) => format(addDays(first, index), formatStr, { locale }))
}

/** By the clock of the time zone; empty when the record has no valid time. */
export function getCreatedAt(
  { created_at }: Created,
  { timezone }: { timezone?: string | null },
  formatStr = 'PPPPpp',
): string {
  const created = new TZDateMini(parseISO(created_at ?? '').getTime(), timezone ?? undefined)
  return isValid(created) ? format(created, formatStr) : ''
}

/** The rough distance, without a word for before or after; empty when the record has no valid time. */
export function getCreatedAtFromNow({ created_at }: Created): string {
  const created = parseISO(created_at ?? '')
  return isValid(created) ? formatDistanceToNow(created) : ''
}
