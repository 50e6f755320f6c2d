import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native'
import { useCreateCommunityAccessCodeMutation, useDeleteAccessCodeMutation, useUnitAccessQuery } from '.'
import { residents, units, type Platform } from '../../../local-platform'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { pickGuestDetails, unitAccessApi, type UnitAccess } from '../../utils/unitAccess'

const unitId = units.everything
const hubId = 5204
const LOCK = { id: 2001 }
const guest = pickGuestDetails({ firstName: 'Lucía', lastName: 'Morales', email: 'lucia@example.com' })
let platform: Platform

beforeEach(async () => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
  platform = await enterHome(residents.ana, unitId)
})

const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: TestProviders })

test.each([
  ['entries that name no door', { pin_codes: [null, { id: 1 }, { id: 2, locations: ['unit'] }], mobile: null }, 1],
  ['a lock that is none', { pin_codes: [{ id: 2, locations: ['unit'], devices: [null] }], mobile: null }, 1],
  ['no entries at all', null, 0],
  ['texts in place of lists', { pin_codes: 'none', mobile: 'none' }, 0],
])('an access record with %s is read without them', async (_why, resident, codes) => {
  platform.addFault({ on: 'GET *access', status: 200, body: { resident, guests: [{ id: 1, access: null }] } })
  const { result } = render(() => useUnitAccessQuery())
  await waitFor(() => expect(result.current.data?.resident.pin_codes).toHaveLength(codes))
  expect(result.current.data?.resident.pin_codes[0]?.devices ?? []).toEqual([])
  expect(result.current.data?.guests).toMatchObject([
    { id: 1, first_name: '', email: '', access: { pin_codes: [], mobile: [] } },
  ])
})

test("the resident's own codes stay when those of a later read cannot be read", async () => {
  const { result } = render(() => useUnitAccessQuery())
  await waitFor(() => expect(result.current.data).toBeDefined())
  platform.addFault({ on: 'GET *access', change: { 'resident.pin_codes': 'odd', guests: [] } })
  await act(() => result.current.refetch())
  await waitFor(() => expect(result.current.data?.guests).toEqual([]))
  expect(result.current.data?.resident.pin_codes[0]?.code).toBe('482917')
})

test.each([null, {}, 'three', ''])('a limit of %j is none, and lengths of %j allow any code', async (odd) => {
  const change = {
    'config.max_permanent_codes': odd,
    'config.allowed_pin_code_lengths': odd,
    'config.max_temporary_window_hours': '24',
  }
  platform.addFault({ on: 'GET *access', change })
  const { result } = render(() => useUnitAccessQuery())
  await waitFor(() => expect(result.current.data).toBeDefined())
  const { config } = result.current.data as UnitAccess
  expect(config).toMatchObject({ max_temporary_window_hours: 24, allowed_pin_code_lengths: [] })
  expect(config).not.toHaveProperty('max_permanent_codes')
})

test("the resident's credentials that open nothing are left out, those of guests stay", async () => {
  const credential = (id: number, pass?: object) => ({ id, model: 'salto', locations: ['unit'], credential: { pass } })
  const mobile = [
    credential(1, { credential_type: 'salto', credential: { key: 'a' } }),
    credential(2, { credential_type: '', credential: { key: 'a' } }),
    credential(3, { credential_type: 'salto' }),
    credential(4),
  ]
  const guests = [{ id: 1, access: { pin_codes: [], mobile } }]
  platform.addFault({ on: 'GET *access', status: 200, body: { resident: { mobile }, guests } })
  const { result } = render(() => useUnitAccessQuery())
  await waitFor(() => expect(result.current.data).toBeDefined())
  const { resident, guests: kept } = result.current.data as UnitAccess
  expect(resident).toMatchObject({ pin_codes: [], mobile: [{ id: 1 }] })
  expect(kept?.[0]?.access.mobile).toHaveLength(4)
})

test.each([
  ['the platform refuses', { status: 429 }, 1],
  ['nobody answers', { noReply: true }, 0],
])('a read of the access shows a banner until the next one when %s: %j', async (_why, fault, banners) => {
  platform.addFault({ on: 'GET *access', ...fault })
  const { result } = render(() => [useUnitAccessQuery({ retry: false }), useUnitAccessQuery({ retry: false })])
  await waitFor(() => expect(result.current[0]?.status).toBe('error'))
  const isTold = () => screen.queryAllByText('Error loading your home access details')
  expect(isTold()).toHaveLength(banners)
  platform.clearFaults()
  await act(() => result.current[0]?.onRefresh())
  await waitFor(() => expect(isTold()).toHaveLength(0))
})

test('who has dismissed the message gets it for a later failure only after asking for a read', async () => {
  const message = 'Error loading your home access details'
  platform.addFault({ on: 'GET *access', status: 429 })
  const { result } = render(() => useUnitAccessQuery({ retry: false }))
  await screen.findByText(message)
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }))
  await act(() => result.current.refetch())
  expect(screen.queryByText(message)).toBeNull()
  await act(() => result.current.onRefresh())
  expect(await screen.findByText(message)).toBeTruthy()
})

const GUEST_CODE = { id: 12, guestId: 7, locations: ['unit'] }
const PASS = { ...GUEST_CODE, credentialType: 'salto' }
const [ON_LOCK, OF_GUEST] = [`/v1/hubs/${hubId}/devices/${LOCK.id}/codes/12`, `/v1/units/${unitId}/access/7`]
test.each([
  ["a guest's code on the first lock", [GUEST_CODE], 204, [ON_LOCK], 0],
  ['a code on a lock of its own', [{ ...GUEST_CODE, deviceId: 9 }], 204, [ON_LOCK.replace('2001', '9')], 0],
  ['a code and all that opens other doors', [GUEST_CODE, PASS, { ...PASS, id: 13 }], 204, [ON_LOCK, OF_GUEST], 0],
  ['a code for the property', [{ ...GUEST_CODE, locations: ['unit', 'property'] }], 204, [OF_GUEST], 0],
  ['what is already gone', [GUEST_CODE, PASS], 404, [ON_LOCK, OF_GUEST], 0],
  ['what the platform keeps', [GUEST_CODE, PASS], 422, [ON_LOCK, OF_GUEST], 1],
  ['a pass of nobody', [{ ...PASS, guestId: undefined }], 204, [], 1],
])('deleting %s', async (_why, accessItems, status, paths, banners) => {
  platform.addFault({ on: 'DELETE *', status })
  const { result } = render(() => useDeleteAccessCodeMutation({ unitId, hubId }))
  await act(() => result.current.mutateAsync({ accessItems }).catch(() => {}))
  const sent = platform.received({ on: 'DELETE *' }).map(({ path }) => path)
  expect(sent.sort()).toEqual(paths)
  expect(screen.queryAllByText('Error deleting access code')).toHaveLength(banners)
})

test.each<[string, object, 'add_success' | 'deleted_pending_remove' | 'remove_success', number]>([
  ['whose reply got lost', { cutOff: true }, 'add_success', 0],
  ['that never arrived', { status: 503 }, 'add_success', 1],
  ['that went to a hub which has been replaced', { status: 404 }, 'add_success', 1],
  ['whose code the lock has already removed', { status: 404 }, 'remove_success', 0],
  ['of whom only the lock knows', { status: 503 }, 'deleted_pending_remove', 0],
])('the revocation of a guest %s', async (_why, fault, status, banners) => {
  const guests = platform.world.units.find(({ id }) => id === unitId)?.access.get(residents.ana.id)?.guests
  const [code] = guests?.[0]?.access.pin_codes ?? []
  code?.devices.forEach((device) => (device.status = status))
  platform.addFault({ on: 'DELETE *', ...fault })
  const { result } = render(() => useDeleteAccessCodeMutation({ unitId, hubId }))
  const accessItems = [{ id: code?.id ?? 0, deviceId: LOCK.id }]
  await act(() => result.current.mutateAsync({ accessItems }).catch(() => {}))
  expect(screen.queryAllByText('Error deleting access code')).toHaveLength(banners)
})

test.each([
  [{ errors: [{ description: 'too many codes' }] }, 'Could not create delivery code: too many codes'],
  [{ errors: [] }, 'Could not create delivery code: an unknown error occurred'],
])('a refused delivery code gives the reason: %j', async (body, text) => {
  platform.addFault({ on: 'POST *building-access-codes', status: 422, body })
  const { result } = render(() => useCreateCommunityAccessCodeMutation())
  await act(() => expect(result.current.mutateAsync(unitId)).rejects.toThrow())
  expect(screen.getByText(text)).toBeTruthy()
})

test('a delivery code whose reply gets lost is found again', async () => {
  const { result } = render(() => ({ access: useUnitAccessQuery(), creation: useCreateCommunityAccessCodeMutation() }))
  await waitFor(() => expect(result.current.access.data).toBeTruthy())
  platform.addFault({ on: 'POST *building-access-codes', cutOff: true, times: 1 })
  const created = await act(() => result.current.creation.mutateAsync(unitId))
  expect(platform.received({ on: 'POST *building-access-codes' })).toHaveLength(1)
  await waitFor(() => expect(result.current.access.data?.delivery).toContainEqual(created))
})

test('who closes the page before the delivery code is there and opens it again gets that one, not a second', async () => {
  const first = render(() => useCreateCommunityAccessCodeMutation())
  platform.addFault({ on: 'POST *building-access-codes', delay: 300 })
  const created = first.result.current.mutateAsync(unitId)
  first.unmount()
  const second = render(() => useCreateCommunityAccessCodeMutation())
  const shown = await act(() => second.result.current.mutateAsync(unitId))
  expect(shown).toEqual(await created)
  expect(platform.received({ on: 'POST *building-access-codes' })).toHaveLength(1)
})

test.each([
  ['the list of guests', 'guests'],
  ['the guest', 'guests.0'],
  ['the code', 'guests.0.access.pin_codes.0.locations'],
])('a revocation that never arrived has failed, also when %s cannot be read then', async (_what, path) => {
  const guests = platform.world.units.find(({ id }) => id === unitId)?.access.get(residents.ana.id)?.guests
  platform.addFault({ on: 'DELETE *', status: 503 })
  platform.addFault({ on: 'GET *access', change: { [path]: null } })
  const { result } = render(() => useDeleteAccessCodeMutation({ unitId, hubId }))
  const accessItems = [{ id: guests?.[0]?.access.pin_codes[0]?.id ?? 0, deviceId: LOCK.id }]
  await act(() => expect(result.current.mutateAsync({ accessItems })).rejects.toThrow())
})

test('a new code that comes as a number is text like all others', async () => {
  platform.addFault({ on: 'POST *code*', status: 200, body: { id: 1, code: 4829 } })
  const created = [
    unitAccessApi.createCommunityGuestAccessCode(unitId),
    unitAccessApi.generateAccessCode(`/v2/units/${unitId}/resident-access-code/replace`, 4),
  ]
  expect(await Promise.all(created)).toMatchObject([{ code: '4829' }, { code: '4829' }])
})

test('guests are sent as the platform takes them', async () => {
  const times = { startAt: '2025-03-04T21:05:00.000Z', endAt: '2025-03-05T21:05:00.000Z' }
  const calls = [
    unitAccessApi.createPermanentGuestAccessCode(unitId, guest),
    unitAccessApi.createTemporaryGuestAccessCode(unitId, guest, times),
    unitAccessApi.createGuestAccessCredentials(unitId, 'temporary', guest, 'ble', times),
    unitAccessApi.createRecurringGuestAccessCode(unitId, guest, {
      startAt: '09:00:00',
      endAt: '10:00:00',
      repeatOn: [1, 3],
    }),
  ]
  await Promise.allSettled(calls)
  const names = { first_name: 'Lucía', last_name: 'Morales', email: 'lucia@example.com' }
  const bodies = platform.received({ on: 'POST *access*' }).map(({ body }) => body)
  expect(bodies).toHaveLength(4)
  expect(bodies).toEqual(
    expect.arrayContaining([
      { activation_type: 'permanent', ...names },
      { activation_type: 'temporary', ...names, temporary_start_at: times.startAt, temporary_end_at: times.endAt },
      { activation_type: 'temporary', ...names, credential_type: 'ble', start_at: times.startAt, end_at: times.endAt },
      {
        activation_type: 'recurring',
        ...names,
        recurring_repeat_on: ['Monday', 'Wednesday'],
        recurring_start_time: '09:00:00',
        recurring_end_time: '10:00:00',
      },
    ]),
  )
})
