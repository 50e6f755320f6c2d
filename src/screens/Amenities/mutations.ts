import {
  useMutation,
  useQueryClient,
  type QueryClient,
  type QueryKey,
  type UseMutationOptions,
} from '@tanstack/react-query'
import {
  getAmenityAvailabilityQueryKey,
  getAmenityQueryKey,
  getReservationQueryKey,
  listReservationsQueryKey,
} from '../../hooks/amenities'
import { updateLists, useUpdateInfinitePaginatedResponseCallback } from '../../hooks/cachedLists'
import {
  createReservation,
  deleteReservation,
  getReservation,
  listReservations,
  updateReservation,
  type AmenityReservation,
  type OneAmenity,
  type OneReservation,
  type ReservationChange,
  type ReservationDraft,
} from '../../utils/amenities'
import { statusOf } from '../../utils/http'
import { setRecord } from '../../utils/queryClient'
import { changeLatest, createSureSending } from '../../utils/sureWrites'
import { briefly } from '../../utils/timeLimit'
import { isSameTime } from './reservationState'

type ReservationErrorCode =
  | 'listReservationsError'
  | 'getAmenityError'
  | 'getAvailabilityError'
  | 'getReservationError'
  | 'clientError'
  | 'reservationChanged'
  | 'reservationGone'

/**
 * The platform has refused a reservation. The code names what can't be read any more either, or says what somebody else has
 * done with the reservation meanwhile.
 */
export class ReservationError extends Error {
  constructor(readonly code: ReservationErrorCode) {
    super(`An error occurred while submitting a reservation: ${code}`)
  }
}

type Reread = readonly [ReservationErrorCode, QueryKey]

/** Reads again what the failed request was about, so that the screen shows what holds; then tells what went wrong. */
async function explain(client: QueryClient, error: unknown, rereads: readonly Reread[]) {
  const read = (queryKey: QueryKey) => client.invalidateQueries({ queryKey }, { throwOnError: true })
  const results = Promise.allSettled(rereads.map(([, queryKey]) => read(queryKey)))
  const status = statusOf(error) ?? 0
  if (status < 400 || status > 499) return error
  const failed = (await briefly(results))?.findIndex((result) => result.status === 'rejected') ?? -1
  return new ReservationError(rereads[failed]?.[0] ?? 'clientError')
}

/** Null once the reservation is gone. */
async function readHeld(one: OneReservation) {
  try {
    return await getReservation(one)
  } catch (error) {
    if (statusOf(error) === 404) return null
    throw error
  }
}

/** What somebody else has moved or cancelled is neither moved nor cancelled unseen: the resident decides anew. */
async function demandSeen(
  client: QueryClient,
  one: OneReservation,
  { rev }: Pick<ReservationChange, 'rev'>,
  held: AmenityReservation | null,
) {
  if (String(held?.rev) === String(rev)) return undefined
  void client.invalidateQueries({ queryKey: listReservationsQueryKey({ unitId: one.unitId }) })
  if (!held) throw new ReservationError('reservationGone')
  await setRecord(client, getReservationQueryKey(one), held)
  throw new ReservationError('reservationChanged')
}

function demand(params: object) {
  for (const [name, value] of Object.entries(params)) {
    if (!value) throw new Error(`Cannot send without \`${name}\` param`)
  }
}

/** Without a network the resident hears at once that nothing has happened, and nothing is sent later by itself. */
const networkMode = 'always'

type Options<Data, Variables> = Omit<UseMutationOptions<Data, Error, Variables>, 'mutationFn'>

const bookOnce = createSureSending<Pick<OneAmenity, 'unitId'> & ReservationDraft>()

/** Books an amenity. An accepted reservation that can't be read back is none the less made, without a record. */
export function useCreateReservationMutation(
  { unitId }: Pick<OneAmenity, 'unitId'>,
  options?: Options<AmenityReservation | undefined, ReservationDraft>,
) {
  const client = useQueryClient()
  const lists = listReservationsQueryKey({ unitId })
  const findBooked = async (draft: ReservationDraft) => {
    const { records } = await listReservations({ unitId, status: 'current', page: 1, limit: lists[1].limit })
    return records.find((held) => held.amenity_id === draft.amenity_id && isSameTime(held, draft))
  }
  return useMutation<AmenityReservation | undefined, Error, ReservationDraft>({
    ...options,
    networkMode,
    mutationFn: async (draft) => {
      demand({ unitId })
      const book = async () => {
        const reservationId = await createReservation({ unitId }, draft)
        return briefly(getReservation({ unitId, reservationId }))
      }
      try {
        return await bookOnce({ sent: { unitId, ...draft }, write: book, find: findBooked, isDoneOnce: true })
      } catch (error) {
        const amenity = { unitId, amenityId: draft.amenity_id }
        throw await explain(client, error, [
          ['getAmenityError', getAmenityQueryKey(amenity)],
          ['getAvailabilityError', getAmenityAvailabilityQueryKey(amenity)],
          ['clientError', lists],
        ])
      }
    },
    onSuccess: (...results) => {
      const [, { amenity_id: amenityId }] = results
      void client.invalidateQueries({ queryKey: lists })
      void client.invalidateQueries({ queryKey: getAmenityAvailabilityQueryKey({ unitId, amenityId }) })
      return options?.onSuccess?.(...results)
    },
  })
}

async function move(client: QueryClient, one: OneReservation, change: ReservationChange) {
  const held = await changeLatest({
    change,
    write: (sent) => updateReservation(one, sent),
    read: () => readHeld(one),
    isDone: (held, sent) => held !== null && isSameTime(held, sent),
    renew: (sent, held) => demandSeen(client, one, sent, held),
  })
  return held ?? briefly(getReservation(one))
}

/** Moves a reservation to another time. */
export function useUpdateReservationMutation(
  { unitId, amenityId, reservationId }: OneAmenity & OneReservation,
  options?: Options<AmenityReservation | undefined, ReservationChange>,
) {
  const client = useQueryClient()
  const lists = listReservationsQueryKey({ unitId })
  const reservation = { unitId, reservationId }
  const queryKey = getReservationQueryKey(reservation)
  return useMutation<AmenityReservation | undefined, Error, ReservationChange>({
    ...options,
    networkMode,
    mutationFn: async (change) => {
      demand({ unitId, reservationId, amenityId })
      try {
        return await move(client, reservation, change)
      } catch (error) {
        if (error instanceof ReservationError) throw error
        throw await explain(client, error, [
          ['listReservationsError', lists],
          ['getAmenityError', getAmenityQueryKey({ unitId, amenityId })],
          ['getAvailabilityError', getAmenityAvailabilityQueryKey({ unitId, amenityId })],
          ['getReservationError', queryKey],
        ])
      }
    },
    onSuccess: async (...results) => {
      const [changed, { start_date_time, end_date_time }] = results
      await setRecord<AmenityReservation>(client, queryKey, (held) =>
        held ? { ...held, start_date_time, end_date_time, ...changed } : changed,
      )
      if (!changed) void client.invalidateQueries({ queryKey })
      const isListed = ({ id }: AmenityReservation) => id === reservationId
      updateLists(client, lists, isListed, { start_date_time, end_date_time, ...changed })
      void client.invalidateQueries({ queryKey: lists })
      return options?.onSuccess?.(...results)
    },
  })
}

const cancel = (client: QueryClient, one: OneReservation, rev: AmenityReservation['rev'] = '') =>
  changeLatest({
    change: { rev },
    write: (sent) => deleteReservation({ ...one, ...sent }),
    read: () => readHeld(one),
    isDone: (held) => held === null,
    renew: (sent, held) => demandSeen(client, one, sent, held),
  })

/** Cancels a reservation; one that is gone already counts as cancelled. */
export function useDeleteReservationMutation(
  {
    unitId,
    reservationId,
    rev,
    amenityId,
  }: OneAmenity & OneReservation & { rev: AmenityReservation['rev'] | undefined },
  options?: Options<void, void>,
) {
  const client = useQueryClient()
  const lists = listReservationsQueryKey({ unitId })
  const reservation = { unitId, reservationId }
  const queryKey = getReservationQueryKey(reservation)
  // Also when the lists can't be read just then.
  const dropFromLists = useUpdateInfinitePaginatedResponseCallback(
    { queryKey: lists },
    (item: AmenityReservation) => (item.id === reservationId ? undefined : item),
    { invalidate: true },
  )
  return useMutation({
    ...options,
    networkMode,
    mutationFn: async () => {
      demand({ unitId, reservationId, rev, amenityId })
      try {
        await cancel(client, reservation, rev)
      } catch (error) {
        if (error instanceof ReservationError) throw error
        // In an outage these reads take long, and the resident waits for an answer.
        for (const key of [getAmenityQueryKey({ unitId, amenityId }), queryKey, lists]) {
          void client.invalidateQueries({ queryKey: key })
        }
        throw error
      }
    },
    onSuccess: (...results) => {
      client.removeQueries({ queryKey })
      dropFromLists(undefined)
      return options?.onSuccess?.(...results)
    },
  })
}
