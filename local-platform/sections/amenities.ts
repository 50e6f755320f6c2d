import { anything, dateTime, either, int, object, text } from '../check'
import { paged, pagesOf } from '../paging'
import { inUnit, notBuilt, withId } from '../router'
import type { Unit } from './units'

export type Amenity = {
  id: string
  location_id: string
  created_date_time: string
  published: true
  name: string
  description: string
  media_urls: {
    content_type?: string
    displayIndex?: number
    fullUrl?: string
    previewUrl?: string
    thumbnailUrl?: string
  }[]
  guest_capacity?: number | null
  place?: { id: string; name: string } | null
  enable_reservations: boolean
  days_in_advance?: number | null
  min_duration?: number | null
  max_duration?: number | null
  end_buffer?: number | null
  interval?: number | null
  /** 1 = Sunday. */
  schedule_hours: { days: number[]; start_time: string; end_time: string }[]
  timezone: string
}

export type AmenityReservation = {
  id: string
  /** Changes with every write. */
  rev: number | string
  amenity_id: string
  start_date_time: string
  end_date_time: string
  created_date_time: string
  timezone: string
  access_codes: {
    id: number
    code: string
    credential_type: 'code'
    activation_type: 'temporary'
    start_date: string
    end_date: string
  }[]
}

const reservationsQuery = either(
  object({ ...pagesOf(25), to_end_time: dateTime }),
  object({ ...pagesOf(25), from_end_time: dateTime }),
)

/** `to_end_time` asks for those that end after it, soonest first; `from_end_time` for the past ones, newest first. */
function reservationsIn(unit: Unit, { to_end_time, from_end_time }: { to_end_time?: string; from_end_time?: string }) {
  const end = ({ end_date_time }: AmenityReservation) => Date.parse(end_date_time)
  return unit.reservations
    .filter((each) => !to_end_time || end(each) > Date.parse(to_end_time))
    .filter((each) => !from_end_time || end(each) <= Date.parse(from_end_time))
    .sort((one, other) => (end(one) - end(other)) * (from_end_time ? -1 : 1))
}

const times = { start_date_time: dateTime, end_date_time: dateTime }

export const amenityRoutes = [
  inUnit('GET /v3/units/:unitId/amenities', { query: object(pagesOf(100)) }, ({ unit, query }) =>
    paged(unit.features.amenities_enabled ? unit.property.amenities : [], query),
  ),

  inUnit('GET /v3/units/:unitId/amenities/:amenityId', ({ unit, params }) => ({
    amenity: withId(unit.property.amenities, params.amenityId, 'amenity'),
  })),

  inUnit(
    'GET /v3/units/:unitId/amenities/:amenityId/availability',
    { query: anything },
    notBuilt('availability of amenities'),
  ),

  inUnit('GET /v3/units/:unitId/amenities/reservations', { query: reservationsQuery }, ({ unit, query }) =>
    paged(reservationsIn(unit, query), query),
  ),

  inUnit('GET /v3/units/:unitId/amenities/reservations/:reservationId', ({ unit, params }) => ({
    reservation: withId(unit.reservations, params.reservationId, 'reservation'),
  })),

  inUnit(
    'POST /v3/units/:unitId/amenities/reservations',
    { body: object({ reservation: object({ amenity_id: text({ min: 1 }), ...times }) }) },
    notBuilt('new reservations'),
  ),

  inUnit(
    'PATCH /v3/units/:unitId/amenities/reservations/:reservationId',
    { body: object({ reservation: object({ rev: either(int({ min: 1 }), text({ min: 1 })), ...times }) }) },
    notBuilt('changes of reservations'),
  ),

  inUnit(
    'DELETE /v3/units/:unitId/amenities/reservations/:reservationId',
    { query: object({ rev: text({ min: 1 }) }) },
    notBuilt('cancellation of reservations'),
  ),
]
