import type { ReservationStatus } from '../../utils/amenities'
import { useLiveTime } from '../useLiveTime'
import { useListReservationsQuery } from './queries'

/** What the unit has reserved. What has ended since the list was read doesn't count as current any more. */
export function useReservations(options: { unitId: number | undefined; status: ReservationStatus }) {
  const list = useListReservationsQuery(options)
  const now = useLiveTime()
  const data = list.data.filter((each) => options.status === 'past' || Date.parse(each.end_date_time) > now)
  return { ...list, data, totalRecords: list.totalRecords - (list.data.length - data.length) }
}
