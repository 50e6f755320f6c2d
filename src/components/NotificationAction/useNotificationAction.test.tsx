import { NavigationContext } from '@react-navigation/native'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ContextType, PropsWithChildren } from 'react'
import { residents, units } from '../../../local-platform'
import { analytics } from '../../bridges/analytics/fake'
import { connectivity } from '../../bridges/connectivity/fake'
import { resetBridges } from '../../bridges/fakes'
import type { AnyNotification } from '../../hooks/notifications'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { OfflineBannerProvider } from '../OfflineBanner'
import { useNotificationAction } from '.'

const navigation = { navigate: jest.fn(), dispatch: jest.fn() }
const Providers = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
      <OfflineBannerProvider>{children}</OfflineBannerProvider>
    </NavigationContext>
  </TestProviders>
)
const render = (fromPush: boolean) =>
  renderHook(() => useNotificationAction(fromPush), { wrapper: Providers }).result.current

beforeEach(() => {
  jest.resetAllMocks()
  resetBridges()
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
})

const pushed = (fields: object) => ({ unit_id: 204, resident_notification_id: 9, ...fields }) as AnyNotification
/** What the notification's own data says of the event holds. */
const listed = ({ id = 9, read_at, ...custom_data }: { id?: number; read_at?: string } & Record<string, unknown>) =>
  ({ id, unit_id: 204, event_type: 'broadcast-message-create', read_at, custom_data }) as object as AnyNotification

/** Where it leads: the call to the toolkit, or the action that is dispatched. */
function follow(notification: AnyNotification, fromPush: boolean) {
  const { action, link } = render(fromPush)(notification)
  act(action)
  const { name, params } = navigation.dispatch.mock.calls[0]?.[0].payload ?? {}
  return { link, opened: name ? [name, params] : navigation.navigate.mock.calls[0] }
}

const inbox = ['Inbox', { notificationId: 9 }]
const tomorrow = new Date(Date.now() + 86_400_000).toISOString()
const hub = { screen: 'SmartHome', params: { screen: 'Hub', params: { rebootDate: tomorrow } } }

test.each([
  ['ids arrive as text', { event_type: 'packages-note-create', package_id: '7' }, ['PackageDetails', { id: 7 }]],
  [
    'these are text',
    { event_type: 'service-request-create', service_request_id: '7' },
    ['ServiceRequest', { id: '7' }],
  ],
  ['nothing names the record', { event_type: 'packages-note-create' }, inbox],
  ['an unreadable id', { event_type: 'ring_ding', device_id: 'door' }, inbox],
  ['a call without its room', { event_type: 'intercom_call', token: 'secret' }, inbox],
  [
    'a reboot to come',
    { event_type: 'resolve_stuck_codes', hub_reboot_date: tomorrow },
    ['TabNavigator', { params: hub }],
  ],
  ['a reboot that is over', { event_type: 'resolve_stuck_codes', hub_reboot_date: '2025-01-01T00:00:00Z' }, inbox],
  ['an event that only the inbox shows', { event_type: 'away_mode_disabled' }, inbox],
  ['an unknown event with the name of a function', { event_type: 'toString' }, inbox],
  ['no record of it', { event_type: 'new', resident_notification_id: NaN }, ['Inbox', { notificationId: undefined }]],
  ['no event', {}, undefined],
])('pushed, %s', (_why, fields, opened) => {
  expect(follow(pushed(fields), true)).toMatchObject({ opened, link: opened !== undefined })
  expect(analytics.state.events).toHaveLength(opened?.[0] === 'Inbox' ? 1 : 0)
})

test('in the inbox what no screen marks read is so at a tap, and an answered leak leads nowhere', async () => {
  const platform = await enterHome(residents.ana, units.everything, { seed: 'bare' })
  const event_type = 'amenity_reservation_canceled'
  const { id } = platform.addNotification({ unit_id: units.everything, event_type })
  expect(follow(listed({ id, event_type }), false)).toEqual({ link: false })
  await waitFor(() => expect(platform.world.notifications[0]?.read_at).toBeTruthy())
  expect(follow(listed({ event_type: 'leak_detected', read_at: tomorrow }), false)).toEqual({ link: false })
  expect(analytics.state.events).toHaveLength(2)
  const reboot = { event_type: 'resolve_stuck_codes', custom_data: { hub_reboot_date: tomorrow } } as const
  const { id: rebootId } = platform.addNotification({ unit_id: units.everything, ...reboot })
  follow(listed({ id: rebootId, event_type: reboot.event_type, hub_reboot_date: tomorrow }), false)
  await waitFor(() => expect(platform.world.notifications[0]?.read_at).toBeTruthy())
})

test('offline only what was opened before opens, and nothing live', () => {
  jest.useFakeTimers()
  const { result } = renderHook(() => useNotificationAction(), { wrapper: Providers })
  act(() => {
    connectivity.changes.raise(false)
    jest.advanceTimersByTime(5000)
  })
  const message = { broadcast_message_id: '3' }
  const camera = { event_type: 'ring_ding', device_id: '3' }
  for (const notification of [message, camera, { ...camera, read_at: tomorrow }, { ...message, read_at: tomorrow }])
    act(result.current(listed(notification)).action)
  expect(navigation.navigate.mock.calls).toEqual([['BroadcastMessage', { id: '3' }]])
  act(() => connectivity.changes.raise(true))
})
