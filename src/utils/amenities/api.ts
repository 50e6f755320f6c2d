/*
 * Reads amenities, their free times and reservations from the platform, and creates, changes or
 * cancels reservations. Amenities and reservations go through validators that are loaded while the
 * request is under way. Lists lose their bad records, whereas a bad single record fails the call.
 * Free times are checked by hand, without the schemas. The two reporters at module level are
 * shared by the list and the single reads, so their state outlives a call.
 */
import type { PaginatedResponse } from '@habitra/hooks'
import { UnreadableError } from '@habitra/utils'
import { crashReporting } from '../../bridges/crashReporting'
import { isTime } from '../dates'
import { anyAnswer, answerWith, api, apiPath } from '../http'
import { readableList, readableRecord, readableRecords, toText } from '../readableRecords'
import type { Amenity, AmenityAvailability, AmenityReservation, ReservationDraft } from './types'

export interface InUnit {
  unitId: number | undefined
}
export interface OneAmenity extends InUnit {
  amenityId: string | undefined
}
export interface OneReservation extends InUnit {
  reservationId: string | undefined
}
/**
 * Pages count from 1; checkedPage relies on that to recognise the first.
 */
type Page = { page: number; limit: number }

/** The schema library isn't part of the first script. */
const loadValidators = () => import('./validators')

/** The developers hear of the first bad record of each kind. */
function createReporter() {
  // The flag lives in the closure, one for each reporter, and is never reset: later errors are
  // dropped until the module is loaded anew.
  let isReported = false
  return (what: string, error: unknown) => {
    if (isReported) return
    isReported = true
    console.error(what, error)
    crashReporting.captureException(error)
  }
}
/**
 * List and single reads share this reporter, so a bad amenity in a list also silences a later one
 * from getAmenity.
 */
const reportAmenity = createReporter()
const reportReservation = createReporter()

/**
 * `validate` refuses a record by throwing; its return value isn't looked at.
 */
interface Check<Item> {
  validate: (record: Item) => void
  report: (error: unknown) => void
  /** When a whole first page can't be read. */
  failure: string
}

/** Without the records that can't be read. */
function checkedPage<Item>(data: PaginatedResponse<Item>, page: number, { validate, report, failure }: Check<Item>) {
  // Validators also repair records in place, so the ones kept here are the same objects with their
  // gaps filled.
  const records = data.records.filter((record) => {
    try {
      validate(record)
      return true
    } catch (error) {
      report(error)
      return false
    }
  })
  // Three bad records out of three on page 1 throw, since an empty list would look as if there
  // were nothing. A first page that was sent empty passes, and a later page of bad records only
  // comes back empty.
  if (page === 1 && data.records.length > 0 && records.length === 0) throw new UnreadableError(failure)
  return { ...data, records }
}

function checkedRecord<Item>(record: Item, validate: (record: Item) => void, report: (error: unknown) => void) {
  try {
    validate(record)
    return record
  } catch (error) {
    // Reported and then thrown on, so the caller still sees the failure.
    report(error)
    throw error
  }
}

const amenitiesOf = ({ unitId }: InUnit) => apiPath`/v3/units/${unitId}/amenities`
const pathOfAmenity = ({ unitId, amenityId }: OneAmenity) => apiPath`/v3/units/${unitId}/amenities/${amenityId}`
const reservationsOf = ({ unitId }: InUnit) => apiPath`/v3/units/${unitId}/amenities/reservations`
const pathOfReservation = ({ unitId, reservationId }: OneReservation) =>
  apiPath`/v3/units/${unitId}/amenities/reservations/${reservationId}`

export async function listAmenities({ unitId, ...params }: InUnit & Page) {
  // Both start at once, so loading the validators doesn't wait for the answer. unitId was split
  // off before and goes into the path only, not into the query.
  const [data, { validateAmenity }] = await Promise.all([
    api.get<PaginatedResponse<Amenity>>(amenitiesOf({ unitId }), { params }),
    loadValidators(),
  ])
  return checkedPage(data, params.page, {
    validate: validateAmenity,
    report: (error) => reportAmenity('list amenities endpoint returned invalid data', error),
    failure: 'No valid amenity records',
  })
}

export async function getAmenity(one: OneAmenity) {
  const [{ amenity }, { validateAmenity }] = await Promise.all([
    api.get<{ amenity: Amenity }>(pathOfAmenity(one)),
    loadValidators(),
  ])
  return checkedRecord(amenity, validateAmenity, (error) =>
    reportAmenity('get amenity endpoint returned invalid data', error),
  )
}

export async function getAmenityAvailability({
  excludeReservationId,
  ...one
}: OneAmenity & { excludeReservationId?: string }) {
  // An absent or empty id gives a falsy value here, and then no query is sent.
  const params = excludeReservationId && { excluded_reservation_ids: [excludeReservationId] }
  const reply = await api.get<AmenityAvailability>(
    `${pathOfAmenity(one)}/availability`,
    params ? { params } : undefined,
  )
  // Without these no time could be offered, as if none were free.
  const hasRules = ({ interval, max_duration }: Partial<AmenityAvailability>) =>
    [interval, max_duration].every(Number.isFinite)
  // Number.isFinite doesn't convert: an interval of "30" or null fails the check just as a missing
  // one does.
  const data = readableRecord('free times', reply, hasRules)
  // Makes sure that `times` is a list before the times in it are read one by one.
  const isDay = ({ date, times }: AmenityAvailability['time_blocks'][number]) => isTime(date) && Array.isArray(times)
  const time_blocks = readableList('free times', data.time_blocks, isDay, ({ date, times }) => ({
    date,
    times: readableRecords('free times', times, ({ date_time }) => isTime(date_time)),
  }))
  // The cleaned blocks stand last to replace those that came with the spread.
  return { ...data, timezone: toText(data.timezone) ?? '', time_blocks }
}

export type ReservationStatus = 'current' | 'past'

export async function listReservations({ unitId, status, ...page }: InUnit & Page & { status: ReservationStatus }) {
  // The names read the other way round: this asks for those that end after now, and for those that have ended.
  const now = { [status === 'current' ? 'to_end_time' : 'from_end_time']: new Date().toISOString() }
  // The limit is the moment of this call, so pages asked for one after another have slightly
  // different limits, and a reservation that ends in between can shift the list.
  const [data, { validateReservation }] = await Promise.all([
    api.get<PaginatedResponse<AmenityReservation>>(reservationsOf({ unitId }), { params: { ...now, ...page } }),
    loadValidators(),
  ])
  return checkedPage(data, page.page, {
    validate: validateReservation,
    report: (error) => reportReservation('list reservations endpoint returned invalid data', error),
    failure: 'No valid reservation records',
  })
}

export async function getReservation(one: OneReservation) {
  const [{ reservation }, { validateReservation }] = await Promise.all([
    api.get<{ reservation: AmenityReservation }>(pathOfReservation(one)),
    loadValidators(),
  ])
  return checkedRecord(reservation, validateReservation, (error) =>
    reportReservation('get reservation endpoint returned invalid data', error),
  )
}

export async function createReservation(
  { unitId }: InUnit,
  { amenity_id, start_date_time, end_date_time }: ReservationDraft,
) {
  // The fields are named one by one, so anything else that the draft object carries isn't sent.
  const body = { reservation: { amenity_id, start_date_time, end_date_time } }
  // The new id is all that the caller gets, so an answer counts only if it has a non-empty one.
  const answer = answerWith<{ reservation: { id: string } }>(({ reservation }) => Boolean(reservation?.id))
  const { reservation } = await api.post(reservationsOf({ unitId }), body, answer)
  return reservation.id
}

export type ReservationChange = Pick<AmenityReservation, 'rev' | 'start_date_time' | 'end_date_time'>

export async function updateReservation(
  one: OneReservation,
  { rev, start_date_time, end_date_time }: ReservationChange,
) {
  // The revision travels in the body together with both times, even if only one of them has
  // changed.
  await api.patch(pathOfReservation(one), { reservation: { rev, start_date_time, end_date_time } }, anyAnswer)
}

export async function deleteReservation({ rev, ...one }: OneReservation & Pick<AmenityReservation, 'rev'>) {
  // Here the revision goes into the query, not into a body.
  await api.delete(pathOfReservation(one), anyAnswer, { params: { rev } })
}
