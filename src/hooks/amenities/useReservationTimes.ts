import { TZDateMini } from '@date-fns/tz/date/mini'
import { isValid } from 'date-fns/isValid'
import type { ReservationDraft } from '../../utils/amenities'
import { useFormatDate } from '../language'

type Times = Pick<ReservationDraft, 'start_date_time' | 'end_date_time'>

/** When a reservation is, by the clock of the amenity. Nothing in a time zone that this device doesn't know. */
export function useReservationTimes(reservation: Times | undefined, timezone: string | undefined) {
  const { format } = useFormatDate()
  if (!reservation || !timezone) return undefined
  const start = new TZDateMini(Date.parse(reservation.start_date_time), timezone)
  const end = new TZDateMini(Date.parse(reservation.end_date_time), timezone)
  if (!isValid(start) || !isValid(end)) return undefined
  return {
    date: format(start, 'EEE PP'),
    time: `${format(start, 'h:mm a')} - ${format(end, 'h:mm a')}`,
  }
}
