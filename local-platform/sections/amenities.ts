import { TZDate } from '@date-fns/tz'
import { anything, dateTime, either, int, object, text } from '../check'
import { paged, pagesOf } from '../paging'
import { inUnit, Refusal, withId } from '../router'
import type { World } from '../world'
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
type Times = Pick<AmenityReservation, 'start_date_time' | 'end_date_time'>

const minute = 60_000
const dayMinutes = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number)
  return hours * 60 + minutes
}

/** What all units have reserved, each with the pause that follows it. */
function takenTimes({ units }: World, { id, end_buffer }: Amenity, except?: string) {
  return units
    .flatMap(({ reservations }) => reservations)
    .filter((each) => each.amenity_id === id && each.id !== except)
    .map(({ start_date_time, end_date_time }) => ({
      from: Date.parse(start_date_time),
      to: Date.parse(end_date_time) + (end_buffer ?? 0) * minute,
    }))
}

/** A day of opening hours, as moments at which a reservation may begin. */
function startsOn(day: TZDate, { schedule_hours, interval, timezone }: Amenity) {
  const hours = schedule_hours.find(({ days }) => days.includes(day.getDay() + 1))
  if (!hours) return []
  const step = (interval || 15) * minute
  const momentOf = (time: string) =>
    Number(new TZDate(day.getFullYear(), day.getMonth(), day.getDate(), 0, dayMinutes(time), timezone))
  const starts: number[] = []
  for (let at = momentOf(hours.start_time); at + step <= momentOf(hours.end_time); at += step) starts.push(at)
  return starts
}

function availabilityOf(world: World, amenity: Amenity, except?: string) {
  const { timezone, days_in_advance, min_duration, max_duration, interval } = amenity
  const taken = takenTimes(world, amenity, except)
  const step = interval || 15
  const isFree = (start: number) =>
    start > Date.now() && taken.every(({ from, to }) => start >= to || start + step * minute <= from)
  const today = TZDate.tz(timezone)
  const time_blocks = Array.from({ length: (days_in_advance ?? 7) + 1 }, (_day, ahead) => {
    const day = new TZDate(today.getFullYear(), today.getMonth(), today.getDate() + ahead, timezone)
    const two = (part: number) => String(part).padStart(2, '0')
    return {
      date: `${day.getFullYear()}-${two(day.getMonth() + 1)}-${two(day.getDate())}`,
      times: startsOn(day, amenity).map((start) => ({
        date_time: new Date(start).toISOString(),
        available: isFree(start),
      })),
    }
  })
  return {
    min_duration: min_duration || step,
    max_duration: max_duration || step,
    interval: step,
    timezone,
    time_blocks,
  }
}

/** Refuses a time that is taken, or that the rules don't allow. */
function demandFree(world: World, amenity: Amenity, { start_date_time, end_date_time }: Times, except?: string) {
  const { min_duration, max_duration, interval, time_blocks } = availabilityOf(world, amenity, except)
  const [start, end] = [Date.parse(start_date_time), Date.parse(end_date_time)]
  const length = (end - start) / minute
  const slots = time_blocks
    .flatMap((block) => block.times)
    .filter(({ date_time }) => Date.parse(date_time) >= start && Date.parse(date_time) < end)
  const isAllowed =
    amenity.enable_reservations &&
    length >= min_duration &&
    length <= max_duration &&
    slots.length * interval === length
  if (!isAllowed) throw new Refusal(422, 'This time cannot be reserved')
  if (slots.some(({ available }) => !available)) throw new Refusal(409, 'This time is no longer available')
}

const withRev = (unit: Unit, id: string, rev: string | number) => {
  const reservation = withId(unit.reservations, id, 'reservation')
  if (String(reservation.rev) !== String(rev)) throw new Refusal(409, 'The reservation has changed')
  return reservation
}

/** Opens the way to the amenity while it is reserved. */
export const doorCode = (id: number, { start_date_time, end_date_time }: Times) => ({
  id,
  code: String((id * 7919) % 1_000_000).padStart(6, '0'),
  credential_type: 'code' as const,
  activation_type: 'temporary' as const,
  start_date: start_date_time,
  end_date: end_date_time,
})

/** The amenity as it is sent, its photos with their full addresses. */
function sent(amenity: Amenity, { host }: Record<string, unknown>): Amenity {
  const withHost = (url?: string) => (url?.startsWith('/') ? `http://${String(host)}${url}` : url)
  const media_urls = amenity.media_urls.map(({ fullUrl, previewUrl, thumbnailUrl, ...media }) => ({
    ...media,
    fullUrl: withHost(fullUrl),
    previewUrl: withHost(previewUrl),
    thumbnailUrl: withHost(thumbnailUrl),
  }))
  return { ...amenity, media_urls }
}

/** Clients spell a list in a query in different ways. */
const excluded = ['excluded_reservation_ids', 'excluded_reservation_ids[]', 'excluded_reservation_ids[0]']

export const amenityRoutes = [
  inUnit('GET /v3/units/:unitId/amenities', { query: object(pagesOf(100)) }, ({ unit, query, headers }) =>
    paged(unit.features.amenities_enabled ? unit.property.amenities.map((each) => sent(each, headers)) : [], query),
  ),

  inUnit('GET /v3/units/:unitId/amenities/:amenityId', ({ unit, params, headers }) => ({
    amenity: sent(withId(unit.property.amenities, params.amenityId, 'amenity'), headers),
  })),

  inUnit(
    'GET /v3/units/:unitId/amenities/:amenityId/availability',
    { query: anything },
    ({ world, unit, params, query }) => {
      const except = Object.entries(query as Record<string, string>).find(([name]) => excluded.includes(name))?.[1]
      return availabilityOf(world, withId(unit.property.amenities, params.amenityId, 'amenity'), except)
    },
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
    ({ world, unit, body: { reservation } }) => {
      const amenity = withId(unit.property.amenities, reservation.amenity_id, 'amenity')
      demandFree(world, amenity, reservation)
      const number = world.newId()
      const id = `reservation-${number}`
      const created_date_time = new Date().toISOString()
      unit.reservations.push({
        ...reservation,
        id,
        rev: 1,
        created_date_time,
        timezone: amenity.timezone,
        access_codes: [doorCode(number, reservation)],
      })
      return { reservation: { id } }
    },
  ),

  inUnit(
    'PATCH /v3/units/:unitId/amenities/reservations/:reservationId',
    { body: object({ reservation: object({ rev: either(int({ min: 1 }), text({ min: 1 })), ...times }) }) },
    ({ world, unit, params, body: { reservation: change } }) => {
      const reservation = withRev(unit, params.reservationId, change.rev)
      demandFree(world, withId(unit.property.amenities, reservation.amenity_id, 'amenity'), change, reservation.id)
      const access_codes = reservation.access_codes.map(({ id }) => doorCode(id, change))
      Object.assign(reservation, change, { rev: Number(reservation.rev) + 1, access_codes })
      return { reservation }
    },
  ),

  inUnit(
    'DELETE /v3/units/:unitId/amenities/reservations/:reservationId',
    { query: object({ rev: text({ min: 1 }) }) },
    ({ unit, params, query }) => {
      const reservation = withRev(unit, params.reservationId, query.rev)
      unit.reservations = unit.reservations.filter((each) => each !== reservation)
    },
  ),
]
