import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'

/** What needs to know where the property is. */
export type TimeZoneOptions = { timezone: string }

/** The day that is stored, in whatever time zone it is read: nobody moves in a day early because a phone is elsewhere. */
export function formatCalendarDate(text: string | null | undefined, pattern: string) {
  const day = parseISO(text?.slice(0, 10) ?? '')
  return isValid(day) ? format(day, pattern) : null
}

export const formatMoveDate = (text?: string | null) => formatCalendarDate(text, 'MMM d, yyyy')

/** Takes the time zone along with the record, as its neighbours do, though a calendar date has no use for it. */
export type DateGetter<Entity> = (entity: Entity, options?: TimeZoneOptions) => string | null
