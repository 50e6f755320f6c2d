import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { residents, units, type Platform } from '../../../local-platform'
import {
  useAmenityAvailabilityQuery,
  useAmenityQuery,
  useListReservationsQuery,
  useReservationQuery,
} from '../../hooks/amenities'
import { PersonaContext, type Persona } from '../../hooks/persona'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useCreateReservationMutation, useDeleteReservationMutation, useUpdateReservationMutation } from './mutations'

const unitId = units.everything
const amenityId = 'amenity-rooftop'
const RESERVATIONS = '/v3/units/*/amenities/reservations'
let platform: Platform

beforeEach(async () => {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation()
  platform = await enterHome(residents.ana, unitId)
})

const Wrapper = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <PersonaContext value={{ hasAmenities: true } as Persona}>{children}</PersonaContext>
  </TestProviders>
)
const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: Wrapper })

/** Without those that are over. */
const held = () =>
  platform.world.units
    .find(({ id }) => id === unitId)
    ?.reservations.filter(({ end_date_time }) => Date.parse(end_date_time) > Date.now()) ?? []

/** Two hours that are still free. */
async function findDraft() {
  const { result } = render(() => useAmenityAvailabilityQuery({ unitId, amenityId }))
  await waitFor(() => expect(result.current.data).toBeDefined())
  const times = result.current.data?.time_blocks[1]?.times ?? []
  const [start, end] = [times[0]?.date_time ?? '', times[4]?.date_time ?? '']
  return { amenity_id: amenityId, start_date_time: start, end_date_time: end }
}

test.each([
  ['comes', {}],
  ['gets lost', { on: `POST ${RESERVATIONS}`, cutOff: true }],
  ['cannot be read back', { on: `GET ${RESERVATIONS}/*`, status: 500 }],
])('a reservation whose answer %s is booked once', async (_how, fault) => {
  const draft = await findDraft()
  const { result } = render(() => ({
    list: useListReservationsQuery({ unitId, status: 'current' }),
    create: useCreateReservationMutation({ unitId }),
  }))
  if ('on' in fault) platform.addFault(fault)
  await act(() => result.current.create.mutateAsync(draft))
  expect(held()).toHaveLength(2)
  await waitFor(() => expect(result.current.list.data).toHaveLength(2))
})

test('a time that somebody else has taken is refused, and the free times are read again', async () => {
  const draft = await findDraft()
  const times = render(() => useAmenityAvailabilityQuery({ unitId, amenityId }))
  await waitFor(() => expect(times.result.current.data).toBeDefined())
  const neighbour = platform.world.units.find(({ id }) => id !== unitId)
  neighbour?.reservations.push({
    ...draft,
    id: 'theirs',
    rev: 1,
    created_date_time: '',
    timezone: '',
    access_codes: [],
  })

  const { result } = render(() => useCreateReservationMutation({ unitId }))
  await act(() => expect(result.current.mutateAsync(draft)).rejects.toMatchObject({ code: 'clientError' }))
  await waitFor(() => expect(times.result.current.data?.time_blocks[1]?.times[0]?.available).toBe(false))
})

test.each([
  ['answered', {}],
  ['cut off', { cutOff: true }],
])('a change and a cancellation hold when they are %s', async (_how, fault) => {
  const [reservation] = held()
  if (!reservation) throw new Error('Nothing is reserved.')
  const { amenity_id, ...draft } = await findDraft()
  const { result, rerender } = render(() => {
    const ids = { unitId, amenityId: amenity_id, reservationId: reservation.id }
    return {
      update: useUpdateReservationMutation(ids),
      remove: useDeleteReservationMutation({ ...ids, rev: held()[0]?.rev }),
    }
  })
  if ('cutOff' in fault) platform.addFault({ on: `PATCH ${RESERVATIONS}/*`, ...fault })
  const changed = await act(() => result.current.update.mutateAsync({ ...draft, rev: reservation.rev }))
  expect(changed).toMatchObject(draft)

  if ('cutOff' in fault) platform.addFault({ on: `DELETE ${RESERVATIONS}/*`, ...fault })
  rerender({})
  await act(() => result.current.remove.mutateAsync())
  expect(held()).toEqual([])
})

test('what another resident has changed meanwhile is neither overwritten nor cancelled, and shows as it is', async () => {
  const [reservation] = held()
  if (!reservation) throw new Error('Nothing is reserved.')
  const { amenity_id, ...draft } = await findDraft()
  const { rev } = reservation
  const ids = { unitId, amenityId: amenity_id, reservationId: reservation.id }
  const { result } = render(() => ({
    shown: useReservationQuery({ unitId, reservationId: reservation.id }).data,
    update: useUpdateReservationMutation(ids),
    remove: useDeleteReservationMutation({ ...ids, rev }),
  }))
  await waitFor(() => expect(result.current.shown).toBeDefined())
  const theirs = { start_date_time: draft.end_date_time, end_date_time: reservation.end_date_time, rev: 2 }
  Object.assign(reservation, theirs)
  const refused = { code: 'reservationChanged' }
  await act(() => expect(result.current.update.mutateAsync({ ...draft, rev })).rejects.toMatchObject(refused))
  await waitFor(() => expect(result.current.shown).toMatchObject(theirs))
  await act(() => expect(result.current.remove.mutateAsync()).rejects.toMatchObject(refused))
  expect(held()).toMatchObject([theirs])
})

test('a change and a cancellation that cannot be read back show none the less, in the list, too', async () => {
  const [reservation] = held()
  const { amenity_id, ...draft } = await findDraft()
  const ids = { unitId, reservationId: reservation?.id }
  const { result, rerender } = render(() => ({
    shown: useReservationQuery(ids).data,
    list: useListReservationsQuery({ unitId, status: 'current' }).data,
    update: useUpdateReservationMutation({ ...ids, amenityId: amenity_id }),
    remove: useDeleteReservationMutation({ ...ids, amenityId: amenity_id, rev: held()[0]?.rev }),
  }))
  await waitFor(() => expect([result.current.shown, ...result.current.list]).toEqual([reservation, reservation]))
  platform.addFault({ on: `GET ${RESERVATIONS}*`, status: 500 })
  await act(() => result.current.update.mutateAsync({ ...draft, rev: reservation?.rev ?? '' }))
  await waitFor(() => expect([result.current.shown, ...result.current.list]).toMatchObject([draft, draft]))

  rerender({})
  await act(() => result.current.remove.mutateAsync())
  await waitFor(() => expect(result.current.list).toEqual([]))
})

test('a slow list that was asked for before a reservation was moved does not bring its old time back', async () => {
  const [reservation] = held()
  const { amenity_id, ...draft } = await findDraft()
  const ids = { unitId, reservationId: reservation?.id }
  const { result } = render(() => ({
    shown: useReservationQuery(ids).data,
    list: useListReservationsQuery({ unitId, status: 'current' }),
    update: useUpdateReservationMutation({ ...ids, amenityId: amenity_id }),
  }))
  await waitFor(() => expect([result.current.shown, result.current.list.data[0]]).toEqual([reservation, reservation]))
  const LIST = `GET ${RESERVATIONS}`
  const before = platform.received({ on: LIST }).length
  const change = { 'records.0.start_date_time': reservation?.start_date_time }
  platform.addFault({ on: LIST, delay: 500, times: 1, change })
  act(() => void result.current.list.onRefresh())
  await waitFor(() => expect(platform.received({ on: LIST })).toHaveLength(before + 1))
  await act(() => result.current.update.mutateAsync({ ...draft, rev: reservation?.rev ?? '' }))
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)))
  expect(result.current.shown).toMatchObject(draft)
})

test('an amenity that the staff have taken back has gone as soon as somebody asks for its free times', async () => {
  const { result } = render(() => useAmenityQuery({ unitId, amenityId }))
  await waitFor(() => expect(result.current.data).toBeDefined())
  platform.addFault({ on: 'GET /v3/units/*/amenities/*', status: 404 })
  const times = render(() => useAmenityAvailabilityQuery({ unitId, amenityId }))
  await waitFor(() => expect([times.result.current, result.current]).toMatchObject([gone, gone]), { timeout: 4000 })
})

const gone = { error: { response: { status: 404 } } }
