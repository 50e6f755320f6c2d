import { useListReservationsQuery } from '../../hooks/amenities'
import { useFrontTime } from '../../hooks/useFrontTime'
import type { ReservationStatus } from '../../utils/amenities'
import { useUnitId } from '../../utils/units'

/** What the unit has reserved. What has ended since the list was read doesn't count as current any more. */
export function useReservations(status: ReservationStatus) {
  const list = useListReservationsQuery({ unitId: useUnitId(), status })
  const now = useFrontTime()
  const data = list.data.filter(({ end_date_time }) => status === 'past' || Date.parse(end_date_time) > now)
  return { ...list, data, totalRecords: list.totalRecords - (list.data.length - data.length) }
}
