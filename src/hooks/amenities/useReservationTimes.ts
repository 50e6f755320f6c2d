import { TZDateMini } from '@date-fns/tz/date/mini'
import { isValid } from 'date-fns/isValid'
import type { ReservationDraft } from '../../utils/amenities'
import { useFormatDate } from '../language'
import { nameRepeatedTime } from './nameRepeatedTime'
import { useTimezone } from '../useTimezone'

type Times = Pick<ReservationDraft, 'start_date_time' | 'end_date_time'>

/** When a reservation is, by the clock of the amenity. Nothing while no time zone is known. */
export function useReservationTimes(reservation: Times | undefined, named: string | undefined) {
  const { format } = useFormatDate()
  const timezone = useTimezone(named === undefined ? undefined : [named])
  if (!reservation || !timezone) return undefined
  const start = new TZDateMini(Date.parse(reservation.start_date_time), timezone)
  const end = new TZDateMini(Date.parse(reservation.end_date_time), timezone)
  if (!isValid(start) || !isValid(end)) return undefined
  const getTime = (moment: Date) => format(moment, 'h:mm a') + nameRepeatedTime(moment.getTime(), timezone)
  return { date: format(start, 'EEE PP'), time: `${getTime(start)} - ${getTime(end)}` }
}
