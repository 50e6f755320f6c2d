import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render as draw, renderHook, waitFor } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { prepareListQueryParams } from '../../utils/residentNotifications'
import { client } from '../../utils/queryClient'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import {
  listResidentNotificationsQueryKey,
  useHasUnreadResidentNotificationsQuery,
  useListResidentNotificationsQuery,
  useMarkAllResidentNotificationsReadMutation,
  useMarkResidentNotificationsRead,
  useUpdateResidentNotificationsMutation,
} from '.'

const { everything: unitId, devices: otherUnitId } = units
let platform: Platform

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation()
})
beforeEach(async () => {
  platform = await enterHome(residents.ana, undefined, { seed: 'bare' })
})

const add = (unit_id: number, package_id: number) =>
  platform.addNotification({ unit_id, event_type: 'packages-status-update', custom_data: { package_id } }).id

const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: TestProviders })

/** What stands in the lists of a unit: all its notifications, and the unread ones as two screens ask for them. */
function useLists(unit: number) {
  const all = useListResidentNotificationsQuery({ unit_id: [unit] })
  const unread = useListResidentNotificationsQuery({ unit_id: [unit], is_read: false })
  const fewUnread = useListResidentNotificationsQuery({ unit_id: [unit], is_read: false, limit: 100 })
  return {
    isLoading: all.isLoading || unread.isLoading || fewUnread.isLoading,
    read: all.data.filter(({ read_at }) => read_at).map(({ id }) => id),
    unread: unread.data.map(({ id }) => id),
    fewUnread: fewUnread.data.map(({ id }) => id),
    total: fewUnread.totalRecords,
  }
}

test('a notification that is marked read leaves every unread list, whatever becomes of the reply, and one marked unread stays in the others', async () => {
  const [first, second] = [add(unitId, 1), add(unitId, 2)]
  const { result } = render(() => ({ lists: useLists(unitId), update: useUpdateResidentNotificationsMutation() }))
  await waitFor(() => expect(result.current.lists.isLoading).toBe(false))

  platform.addFault({ on: 'PUT /v1/resident-notifications/*', cutOff: true, times: 1 })
  await act(() => result.current.update.mutateAsync({ ids: [first] }))
  await waitFor(() =>
    expect(result.current.lists).toMatchObject({ read: [first], unread: [second], fewUnread: [second], total: 1 }),
  )

  await act(() => result.current.update.mutateAsync({ ids: [first], action: 'unread' }))
  await waitFor(() => expect(result.current.lists).toMatchObject({ read: [], unread: [second] }))
})

test('an inbox that is closed before its list has come has it at the next look', async () => {
  const id = add(unitId, 1)
  const LIST = 'GET /v1/resident-notifications'
  platform.addFault({ on: LIST, delay: 200, times: 1 })
  const open = () => render(() => useListResidentNotificationsQuery({ unit_id: [unitId] }))
  const { unmount } = open()
  await waitFor(() => expect(platform.received({ on: LIST })).toHaveLength(1))
  unmount()
  await waitFor(() => expect(client.isFetching()).toBe(0))
  expect(open().result.current.data).toMatchObject([{ id }])
})

test('a list that was on its way before a notification was read does not call it unread again', async () => {
  const id = add(unitId, 1)
  const { result } = render(() => ({
    list: useListResidentNotificationsQuery({ unit_id: [unitId] }),
    update: useUpdateResidentNotificationsMutation(),
  }))
  await waitFor(() => expect(result.current.list.data).toMatchObject([{ read_at: null }]))

  const LIST = 'GET /v1/resident-notifications'
  const body = { records: result.current.list.data, total_pages: 1, total_records: 1 }
  const before = platform.received({ on: LIST }).length
  platform.addFault({ on: LIST, delay: 500, status: 200, body, times: 1 })
  const reading = client.refetchQueries({ queryKey: listResidentNotificationsQueryKey({ unit_id: [unitId] }) })
  await waitFor(() => expect(platform.received({ on: LIST })).toHaveLength(before + 1))
  await act(() => result.current.update.mutateAsync({ ids: [id] }))
  await act(() => reading)
  await waitFor(() => expect(client.isFetching()).toBe(0))
  expect(result.current.list.data[0]?.read_at).toBeTruthy()
})

test('a notification that carries nothing and has its id as a text is listed, and its dot shows', async () => {
  const filter = { unit_id: [unitId] }
  const id = add(unitId, 1)
  const change = { 'records.0.custom_data': null, 'records.0.id': String(id) }
  platform.addFault({ on: 'GET /v1/resident-notifications', change })
  const { result } = render(() => ({
    ids: useListResidentNotificationsQuery(filter).data.map((each) => each.id),
    hasUnread: useHasUnreadResidentNotificationsQuery(filter).data,
  }))
  await waitFor(() => expect(result.current).toEqual({ ids: [id], hasUnread: true }))
})

test('one that cannot be read hides neither the others nor their dot', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const filter = { unit_id: [unitId] }
  add(unitId, 1)
  add(unitId, 2)
  platform.addFault({ on: 'GET /v1/resident-notifications', change: { 'records.0.id': null } })
  const { result } = render(() => ({
    ids: useListResidentNotificationsQuery(filter).data.map((each) => each.id),
    hasUnread: useHasUnreadResidentNotificationsQuery(filter).data,
  }))
  await waitFor(() => expect(result.current).toEqual({ ids: [expect.any(Number)], hasUnread: true }))
})

test('once there is something unread, the lists are read again', async () => {
  const filter = { unit_id: [unitId] }
  const { result } = render(() => ({
    list: useListResidentNotificationsQuery(filter),
    check: useHasUnreadResidentNotificationsQuery(filter),
  }))
  await waitFor(() => expect(result.current).toMatchObject({ list: { isLoading: false }, check: { data: false } }))
  const id = add(unitId, 1)
  await act(() => result.current.check.refetch())
  await waitFor(() => expect(result.current.list.data).toMatchObject([{ id }]))
})

test('all of a unit are marked read, and none of another', async () => {
  add(unitId, 1)
  const other = add(otherUnitId, 2)
  const { result } = render(() => ({
    lists: useLists(unitId),
    others: useLists(otherUnitId),
    hasUnread: useHasUnreadResidentNotificationsQuery({ unit_id: [unitId] }).data,
    markAll: useMarkAllResidentNotificationsReadMutation(unitId),
  }))
  await waitFor(() => expect(result.current.hasUnread).toBe(true))
  await waitFor(() => expect(result.current.others.isLoading || result.current.lists.isLoading).toBe(false))

  // What the lists show must not depend on reading them again.
  platform.addFault({ on: 'GET /v1/resident-notifications', noReply: true })
  await act(() => result.current.markAll.mutateAsync())
  await waitFor(() => expect(result.current).toMatchObject({ hasUnread: false, lists: { unread: [], total: 0 } }))
  expect(result.current.others).toMatchObject({ unread: [other], read: [] })
})

test('opening what a notification is about marks it read once', async () => {
  const id = add(unitId, 7)
  const { rerender } = renderHook(
    ({ enabled }: { enabled: boolean }) =>
      useMarkResidentNotificationsRead({ unit_id: [unitId], custom_data: { package_id: [7] } }, { enabled }),
    { wrapper: TestProviders, initialProps: { enabled: false } },
  )
  rerender({ enabled: true })
  rerender({ enabled: true })
  await waitFor(() => expect(platform.world.notifications.find((each) => each.id === id)?.read_at).not.toBeNull())
  expect(platform.received({ on: 'PUT /v1/resident-notifications/*' })).toHaveLength(1)
})

test('so does another notification about what is open already', async () => {
  const Stack = createNativeStackNavigator()
  const container = createNavigationContainerRef<{ PackageDetails: object }>()
  function PackageDetails() {
    useMarkResidentNotificationsRead({ unit_id: [unitId], custom_data: { package_id: [7] } })
    return null
  }
  draw(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="PackageDetails" component={PackageDetails} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
  await waitFor(() => expect(platform.received({ on: 'PUT /v1/resident-notifications/*' })).toHaveLength(1))
  const id = add(unitId, 7)
  act(() => container.navigate('PackageDetails', { id: 7 }))
  await waitFor(() => expect(platform.world.notifications.find((each) => each.id === id)?.read_at).not.toBeNull())
})

test('a selection becomes flat parameters, and one key in whatever order it stands', () => {
  expect(
    prepareListQueryParams({
      ids: [],
      is_read: false,
      page: 2.5,
      custom_data: { package_id: [1, 2], token: undefined },
    }),
  ).toEqual({ ids: '', is_read: 'false', 'custom_data.package_id': '1,2' })
  expect(prepareListQueryParams({ page: '3' })).toEqual({ page: '3' })
  expect(listResidentNotificationsQueryKey({ event_type: ['ring_motion', 'ring_ding'], ids: [9, 10] })).toEqual(
    listResidentNotificationsQueryKey({ ids: [10, 9], event_type: ['ring_ding', 'ring_motion'], limit: 500 }),
  )
})
