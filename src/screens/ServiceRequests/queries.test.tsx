import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { format, nextWednesday } from 'date-fns'
import { residents, units, type Platform } from '../../../local-platform'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { client } from '../../utils/queryClient'
import type { NewServiceRequestPayload } from '../../utils/serviceRequests'
import { enterHome, hurry } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import {
  getServiceRequestQueryKey,
  listServiceRequestsQueryKey,
  useCreateServiceRequestCommentMutation,
  useCreateServiceRequestMutation,
  useGetServiceRequestQuery,
  useListServiceRequestCategoriesQuery,
  useListServiceRequestCommentsQuery,
  useListServiceRequestsQuery,
  useMarkServiceRequestRead,
  useRateServiceRequestMutation,
  useReopenServiceRequestMutation,
  useUpdateServiceRequestPreferences,
} from './queries'
import type { ServiceRequestRecord } from './records'
import { useGetServiceRequestsLocation } from './screens/useGetServiceRequestsLocation'

const unitId = units.everything
const [OPEN, CLOSED] = ['request-1042', 'request-1017']
let platform: Platform

beforeEach(async () => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation()
  platform = await enterHome(residents.ana, unitId)
})

const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: TestProviders })

test('the list says which requests have news, and opens them without a wait', async () => {
  const news = { event_type: 'service-request-note-create', custom_data: { service_request_id: CLOSED } } as const
  platform.addNotification({ unit_id: unitId, ...news })
  const { result, rerender } = renderHook(
    ({ opened }: { opened?: string }) => {
      useMarkServiceRequestRead(unitId, opened)
      return useListServiceRequestsQuery({ unitId })
    },
    { wrapper: TestProviders, initialProps: {} },
  )
  const unread = () => result.current.data.map(({ service_request_id: id }) => result.current.isUnread(id))
  await waitFor(() => expect(unread()).toEqual([false, true]))

  platform.addFault({ on: `GET /v2/units/*/service-requests/${CLOSED}`, noReply: true })
  const detail = render(() => useGetServiceRequestQuery({ unitId, serviceRequestId: CLOSED }))
  expect(detail.result.current.data?.friendly_id).toBe('SR-1017')

  rerender({ opened: CLOSED })
  await waitFor(() => expect(unread()).toEqual([false, false]))
  expect(crashReporting.state.reports).toEqual([])
})

test('a list that was on its way before a request changed does not bring its old state back', async () => {
  const { result } = render(() => useListServiceRequestsQuery({ unitId }))
  await waitFor(() => expect(result.current.data).toHaveLength(2))
  const queryKey = getServiceRequestQueryKey({ unitId, serviceRequestId: OPEN })
  const changed = { ...client.getQueryData<ServiceRequestRecord>(queryKey), rev: 'changed' }

  const LIST = 'GET /v2/units/*/service-requests'
  const before = platform.received({ on: LIST }).length
  platform.addFault({ on: LIST, delay: 500, times: 1 })
  const reading = client.refetchQueries({ queryKey: listServiceRequestsQueryKey({ unitId }) })
  await waitFor(() => expect(platform.received({ on: LIST })).toHaveLength(before + 1))
  act(() => void client.setQueryData(queryKey, changed))
  await act(() => reading)
  expect(client.getQueryData(queryKey)).toEqual(changed)
})

test('an odd request is shown and reported once, one without its number is left out', async () => {
  const [request] = platform.world.units.find(({ id }) => id === unitId)?.serviceRequests ?? []
  const unreadable = { appt_pref_loc_date: 'soon', appt_pref_timeframe: 'morning', objective_media: [null, {}] }
  const odd = { ...request, ...unreadable, rev: '', friendly_id: undefined }
  const other = { ...odd, service_request_id: 'other', category: null }
  const nobodys = { ...odd, service_request_id: 'nobody’s', created_by: null, created_at: {} }
  const records = [odd, other, nobodys, { ...odd, service_request_id: null }, null]
  platform.addFault({
    on: 'GET /v2/units/*/service-requests',
    status: 200,
    body: { records, total_pages: 1, total_records: 5 },
  })
  const { result } = render(() => useListServiceRequestsQuery({ unitId }))
  await waitFor(() =>
    expect(result.current.data.map(({ friendly_id }) => friendly_id)).toEqual([OPEN, 'other', 'nobody’s']),
  )
  expect(result.current.data[0]).toMatchObject({ appt_pref_loc_date: null, objective_media: [] })
  expect(crashReporting.state.reports).toHaveLength(1)
})

test('a reply that holds no request has failed', async () => {
  platform.addFault({ on: `GET *${OPEN}`, change: { service_request: {} } })
  const { result } = render(() => useGetServiceRequestQuery({ unitId, serviceRequestId: OPEN }))
  await waitFor(() => expect(result.current.failureReason?.message).toMatch('cannot be read'))
})

test('what somebody without a name has written can be read', async () => {
  platform.addFault({ on: 'GET *comments', change: { 'records.0.created_by': null } })
  const { result } = render(() => useListServiceRequestCommentsQuery({ unitId, serviceRequestId: OPEN }))
  await waitFor(() =>
    expect(result.current.data).toMatchObject([{ id: 'comment-1', created_by: { display_name: '' } }]),
  )
})

test('a new comment stands first at once, a lost reply is no failure, and a failure says so', async () => {
  const request = { unitId, serviceRequestId: OPEN }
  const { result } = render(() => ({
    detail: useGetServiceRequestQuery(request),
    comments: useListServiceRequestCommentsQuery(request),
    send: useCreateServiceRequestCommentMutation(),
  }))
  await waitFor(() => expect(result.current.comments.data).toHaveLength(1))
  const comment = { ...result.current.comments.data[0], id: 'comment-2', text: 'Thank you' }
  platform.addFault({ on: 'POST *comments', status: 200, body: { comment }, times: 1 })
  await act(() => result.current.send.mutateAsync({ ...request, payload: { text: 'Thank you' } }))
  await waitFor(() => expect(result.current.comments.data.map(({ id }) => id)).toEqual(['comment-2', 'comment-1']))

  platform.addFault({ on: 'POST *comments', cutOff: true, times: 1 })
  await act(() => result.current.send.mutateAsync({ ...request, payload: { text: 'Until then' } }))
  expect(platform.received({ on: 'POST *comments' })).toHaveLength(2)

  const send = () => result.current.send.mutateAsync({ ...request, payload: { text: 'At six' } })
  platform.addFault({ on: 'POST *comments', cutOff: true, times: 1 })
  platform.addFault({ on: 'GET *comments', noReply: true })
  hurry()
  await act(() => expect(send()).rejects.toThrow())
  platform.clearFaults()
  await act(send)
  expect(platform.received({ on: 'POST *comments' })).toHaveLength(3)

  await waitFor(() => expect(result.current.detail.isSuccess).toBe(true))
  platform.addFault({ on: 'GET *service-requests/*', status: 404 })
  await act(() => expect(result.current.send.mutateAsync({ ...request, payload: { text: '' } })).rejects.toThrow())
  expect(screen.getByText('Error sending Service Request comment')).toBeTruthy()
  await waitFor(() => expect(result.current.detail.isError).toBe(true))
})

test('a change counts as done when only its reply gets lost, and reaches a request that has changed meanwhile, if it still can', async () => {
  const request = { unitId, serviceRequestId: CLOSED }
  const { result } = render(() => ({
    detail: useGetServiceRequestQuery(request),
    rate: useRateServiceRequestMutation(),
    reopen: useReopenServiceRequestMutation(),
  }))
  await waitFor(() => expect(result.current.detail.data?.is_open).toBe(false))
  const rev = () => result.current.detail.data?.rev ?? ''
  const rate = () =>
    result.current.rate.mutateAsync({ ...request, payload: { rating: 10, feedback: '--', rev: rev() } })

  const held = platform.world.units.find(({ id }) => id === unitId)?.serviceRequests.find(({ is_open }) => !is_open)
  Object.assign(held ?? {}, { rev: '4', can_rate: false })
  await act(() => expect(rate()).rejects.toThrow('409'))
  expect(screen.getByText('Error submitting Service Request feedback')).toBeTruthy()
  await waitFor(() => expect(rev()).toBe('4'))

  Object.assign(held ?? {}, { rev: '5', can_rate: true })
  platform.addFault({ on: 'POST *rate', cutOff: true, times: 1 })
  await act(rate)
  expect(screen.getByText('Service Request feedback submitted')).toBeTruthy()
  await waitFor(() => expect(result.current.detail.data).toMatchObject({ rev: '6', rating: { rating: 10 } }))

  await act(() => result.current.reopen.mutateAsync({ ...request, payload: { rev: rev() } }))
  await act(() => result.current.reopen.mutateAsync({ ...request, payload: { rev: 'from before' } }))
  await waitFor(() => expect(result.current.detail.data?.is_open).toBe(true))
  expect(screen.getByText('Service Request reopened')).toBeTruthy()
})

test('of two days for a visit the later choice holds, also when the first is slow', async () => {
  const held = platform.world.units.find(({ id }) => id === unitId)?.serviceRequests.find(({ is_open }) => is_open)
  const { result } = render(() => useUpdateServiceRequestPreferences(OPEN))
  const none = { appt_pref_local_date: null, appt_pref_timeframe: null }
  const [day, rev] = [format(nextWednesday(new Date()), 'yyyy-MM-dd'), held?.rev ?? '']
  const choose = (timeframe: 'morning' | 'afternoon') => {
    const edit = { before: [none], after: { appt_pref_local_date: day, appt_pref_timeframe: timeframe } }
    return result.current.mutateAsync({ unitId, serviceRequestId: OPEN, rev, edit })
  }
  platform.addFault({ on: 'PATCH *service-requests*', delay: 300, times: 1 })
  await act(() => Promise.all([choose('morning'), choose('afternoon')]))
  expect(held?.appt_pref_timeframe).toBe('afternoon')
})

const payload = {
  workspace_id: 'work-order',
  category_id: 'plumbing',
  subcategory_id: null,
  objective_text: 'It smells',
  is_emergency: false,
  entry_permission: 'anytime',
  entry_instructions: '',
  appt_pref_local_date: null,
  appt_pref_timeframe: null,
} as const

test('a category that the staff have taken back is no longer offered once it was refused', async () => {
  const { result } = render(() => ({
    categories: useListServiceRequestCategoriesQuery({ unitId }),
    create: useCreateServiceRequestMutation(),
  }))
  const isOffered = () => result.current.categories.data?.categoryById.has(payload.category_id)
  await waitFor(() => expect(isOffered()).toBe(true))
  const { serviceRequestCategories = [] } = platform.world.units.find(({ id }) => id === unitId)?.property ?? {}
  Object.assign(serviceRequestCategories.find(({ id }) => id === payload.category_id) ?? {}, { enabled: false })
  await act(() => expect(result.current.create.mutateAsync({ unitId, payload })).rejects.toThrow('422'))
  await waitFor(() => expect(isOffered()).toBe(false))
})

test('a lost request is not filed twice when something was changed in its form, nor a failed one taken for one like it from before', async () => {
  const { result } = render(() => useCreateServiceRequestMutation())
  const file = (changes: Partial<NewServiceRequestPayload> = {}, formKey = 'form') =>
    act(() =>
      result.current
        .mutateAsync({ unitId, formKey, payload: { ...payload, photos: null, ...changes } })
        .then(({ service_request_id: id }) => id)
        .catch(() => undefined),
    )
  const [CREATE, LIST] = ['POST /v2/units/*/service-requests', 'GET /v2/units/*/service-requests']
  const lose = async (changes = {}) => {
    platform.addFault({ on: CREATE, cutOff: true, times: 1 })
    platform.addFault({ on: LIST, noReply: true })
    hurry()
    expect(await file(changes)).toBeUndefined()
    platform.clearFaults()
  }
  await lose()
  // What the staff have filed meanwhile may lack a text.
  const requests = platform.world.units.find(({ id }) => id === unitId)?.serviceRequests
  const wordless = { service_request_id: 'wordless', objective_text: null, created_at: new Date().toISOString() }
  requests?.unshift(Object.assign({}, requests[0], wordless))
  expect(await file({ objective_text: 'It smells of gas', entry_instructions: 'Ring twice' })).toBeDefined()
  expect(screen.getByText(/^Service Request created as first sent/)).toBeTruthy()
  expect(platform.received({ on: CREATE })).toHaveLength(1)

  platform.addFault({ on: CREATE, status: 500, times: 1 })
  expect(await file({}, 'other')).toBeUndefined()
  expect(screen.getByText('Error creating Service Request')).toBeTruthy()

  // Help at night can't wait for what was filed for the morning.
  platform.setUnit({ id: unitId, features: { urgent_request: true } })
  await lose({ objective_text: 'It burns' })
  expect(await file({ objective_text: 'It burns', is_emergency: true })).toBeDefined()
  expect(platform.received({ on: CREATE })).toHaveLength(4)
})

test.each([
  ['no location', { location: null }],
  ['office hours that are none', { 'location.office_hours': { monday: 'closed' } }],
  ['office hours that say nothing', { 'location.office_hours': { monday: [{ start: 'noon' }] } }],
])('with %s no appointments are offered, and nobody waits for them', async (_why, change) => {
  platform.addFault({ on: 'GET *service-requests/new', change })
  const { result } = render(() => useGetServiceRequestsLocation())
  await waitFor(() => expect(result.current.preferences?.showAppointmentPreferenceFields).toBe(false))
})

test('residents choose among enabled categories, by name, also beside one whose name is a number', async () => {
  const categories = platform.world.units[0]?.property.serviceRequestCategories ?? []
  const hidden = { ...categories[0], id: 'hidden', hide_from_residents: true }
  const numbered = { ...categories[0], id: 'numbered', display_names: { en: 7 } }
  const body = {
    categories: [hidden, numbered, ...categories].reverse(),
    workspaces: [
      { id: 'work-order', display_names: { en: 'Repairs' } },
      { id: 'staff', display_names: { en: 'Staff' } },
    ],
  }
  platform.addFault({ on: 'GET *categories', status: 200, body })
  const { result } = render(() => useListServiceRequestCategoriesQuery({ unitId }))
  await waitFor(() => expect(result.current.data).toBeDefined())
  const index = result.current.data
  const ids = (entries: { id: string }[] = []) => entries.map(({ id }) => id)
  expect(ids(index?.workspaces)).toEqual(['work-order'])
  expect(ids(index?.categoriesByWorkspaceId.get('work-order'))).toEqual(['numbered', 'appliances', 'plumbing'])
  expect(ids(index?.subcategoriesByParentId.get('plumbing'))).toEqual(['plumbing-faucet', 'plumbing-leak'])
})
