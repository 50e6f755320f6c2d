import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import type { ReservationStatus } from '../../utils/amenities'
import { useLiveTime } from '../useLiveTime'
import { listReservationsQueryKey, useListReservationsQuery } from './queries'

/**
 * What the unit has reserved. What has ended since the list was read doesn't count as current any more, but as past: those
 * are read again.
 */
export function useReservations(options: { unitId: number | undefined; status: ReservationStatus }) {
  const list = useListReservationsQuery(options)
  const now = useLiveTime()
  const data = list.data.filter((each) => options.status === 'past' || Date.parse(each.end_date_time) > now)
  const ended = list.data.length - data.length

  const client = useQueryClient()
  const readPast = useEffectEvent(() => {
    const queryKey = listReservationsQueryKey({ unitId: options.unitId, status: 'past' })
    void client.invalidateQueries({ queryKey })
  })
  useEffect(() => {
    if (ended > 0) readPast()
  }, [ended])
  return { ...list, data, totalRecords: list.totalRecords - ended }
}
