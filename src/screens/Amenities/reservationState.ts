import type { Amenity, AmenityAvailability, AmenityReservation, ReservationDraft } from '../../utils/amenities'

/** What a time is chosen for. */
export interface Subject {
  amenity: Amenity
  availability: AmenityAvailability
  /** The reservation that is to be moved, as it was when the resident began to choose. */
  reservation?: AmenityReservation
}

export type ReservationState =
  | { step: 'loading' | 'noTimezone'; subject?: undefined }
  /** Somebody else has cancelled the reservation. Where the form was on show it stays so until the screen has closed. */
  | { step: 'gone'; subject: Subject | undefined }
  /** Somebody else has moved the reservation, and the resident doesn't know yet. */
  | { step: 'moved'; subject: Subject }
  | { step: 'ready'; subject: Subject }

interface Known extends Partial<Subject> {
  isUpdate: boolean
  /** The reservation as the platform has it. */
  latest: AmenityReservation | undefined
  isCancelled: boolean
  /** The resident's own change is being sent, or has been: that one is no news. */
  isOwnChange: boolean
  /** Null where the device knows no time zone for the amenity. */
  timezone: string | null | undefined
}

/** How far the form for a reservation's time has come. */
export function getReservationState(known: Known): ReservationState {
  const { amenity, availability, reservation, latest } = known
  const subject =
    amenity && availability && (reservation || !known.isUpdate) ? { amenity, availability, reservation } : undefined
  if (known.isCancelled) return { step: 'gone', subject }
  if (known.timezone === null) return { step: 'noTimezone' }
  if (!subject) return { step: 'loading' }
  const hasMoved = reservation && latest && !isSameTime(latest, reservation)
  return { step: hasMoved && !known.isOwnChange ? 'moved' : 'ready', subject }
}

type Times = Pick<ReservationDraft, 'start_date_time' | 'end_date_time'>

/** The platform may write the same moment in another way. */
export const isSameTime = (one: Times, other: Times) =>
  (['start_date_time', 'end_date_time'] as const).every((time) => Date.parse(one[time]) === Date.parse(other[time]))
