import { getAccessGroups, type AccessGroup, type ReservationWithAccess } from '../utils/accessItems'
import { common } from '../utils/strings'
import { useUnitId } from '../utils/units'
import { useAmenityQueries, useListAmenitiesQuery, useReservations } from './amenities'
import { useLiveTime } from './useLiveTime'
import { useUnitAccessQuery } from './unitAccess'

const AHEAD = 120 * 60_000

/** The reservations whose codes the resident may need now: from two hours before the start until the end. */
export function useReservationsWithAccess(): ReservationWithAccess[] {
  const unitId = useUnitId()
  const now = useLiveTime()
  const { data } = useReservations({ unitId, status: 'current' })
  const reservations = data.filter(
    ({ access_codes, start_date_time }) => access_codes.length > 0 && Date.parse(start_date_time) - AHEAD < now,
  )
  const ids = [...new Set(reservations.map(({ amenity_id }) => amenity_id))]
  const list = useListAmenitiesQuery({ unitId })
  const amenities = useAmenityQueries(unitId, ids)
  return reservations.flatMap((reservation) => {
    const { data, isError } = amenities[ids.indexOf(reservation.amenity_id)] ?? {}
    // The code opens the door also when nobody can tell what is behind it.
    const amenity = data ?? ((isError || list.error) && { name: common.localeStrings.amenities })
    return amenity ? [{ reservation, amenity }] : []
  })
}

/** Who can open the doors of the current unit, the resident's reservations included. */
export function useAccessGroups() {
  const { data } = useUnitAccessQuery()
  const reservations = useReservationsWithAccess()
  return data ? getAccessGroups(data, reservations) : []
}

/** All codes and passes with which the resident opens doors. */
export const useUserAccess = () => getUserAccess(useAccessGroups())

export function getUserAccess(groups: readonly AccessGroup[]) {
  const own = groups.filter(({ name }) => name === common.localeStrings.my_access).slice(0, 1)
  return [...own, ...groups.filter(({ type }) => type === 'amenity')].flatMap(({ items }) => items)
}
