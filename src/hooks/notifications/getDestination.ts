import type { NavigationProp } from '@react-navigation/native'
import { isFuture, parseISO } from 'date-fns'
import type { NotificationPayload } from '../../app/store/atoms/notification'
import type {
  NotificationCustomData,
  NotificationEventType,
  ResidentNotification,
} from '../../utils/residentNotifications'
import { returnTo } from '../../utils/returnTo'

/** From the inbox, or as it was pushed. */
export type AnyNotification = ResidentNotification | NotificationPayload

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate' | 'dispatch'>

/** Where a notification leads. */
interface Destination {
  /** Whether it opens without a network: "read" if the resident has opened it before. */
  offline: 'always' | 'read' | 'never'
  /** Absent when it leads nowhere any more. */
  open?: (navigation: Navigation) => void
}

type Field = keyof NotificationCustomData | 'unit_id' | 'event_type' | 'resident_notification_id'
type Fields = { [Name in Field]?: unknown }

/** An inbox item in the flat form of a pushed notification. */
export function flatten(notification: AnyNotification): Fields {
  if (!isInboxItem(notification)) return notification
  const { id, unit_id, event_type, custom_data } = notification
  return { unit_id, event_type, resident_notification_id: id, ...custom_data }
}

export const isRead = (notification: AnyNotification) => isInboxItem(notification) && Boolean(notification.read_at)

const isInboxItem = (notification: AnyNotification): notification is ResidentNotification =>
  'custom_data' in notification

/** The screen that a notification is about. Nothing for one that only the inbox can show. */
export function getDestination(notification: AnyNotification): Destination | undefined {
  const fields = flatten(notification)
  return isKnown(fields.event_type) ? destinations[fields.event_type](fields, notification) : undefined
}

const isKnown = (type: unknown): type is NotificationEventType =>
  typeof type === 'string' && Object.hasOwn(destinations, type)

/** Pushed ids are text. */
export const readId = (value: unknown) => (Number.isInteger(Number(value || NaN)) ? Number(value) : undefined)
const readText = (value: unknown) => (value ? String(value) : undefined)

/** Opens the screen of the record that the field names; without its id there is none to show. */
const opens =
  <Id>(
    field: Field,
    read: (value: unknown) => Id | undefined,
    open: (navigate: Navigation['navigate'], id: Id) => void,
    offline: Destination['offline'] = 'read',
  ) =>
  (fields: Fields): Destination | undefined => {
    const id = read(fields[field])
    return id === undefined ? undefined : { offline, open: ({ navigate }) => open(navigate, id) }
  }

const openPackage = opens('package_id', readId, (navigate, id) => navigate('PackageDetails', { id }))
const openServiceRequest = opens('service_request_id', readText, (navigate, id) => navigate('ServiceRequest', { id }))
const openLiveView = opens('device_id', readId, (navigate, deviceId) => navigate('LiveView', { deviceId }), 'never')

/** Whoever opens the screen has seen the news: it marks them read itself, by `useMarkResidentNotificationsRead`. */
const destinations: Record<
  NotificationEventType,
  (fields: Fields, notification: AnyNotification) => Destination | undefined
> = {
  'broadcast-message-create': opens('broadcast_message_id', readText, (navigate, id) =>
    navigate('BroadcastMessage', { id }),
  ),
  'packages-status-update': openPackage,
  'packages-note-create': openPackage,
  'service-request-create': openServiceRequest,
  'service-request-reopen': openServiceRequest,
  'service-request-note-create': openServiceRequest,
  'service-request-complete': opens('service_request_id', readText, (navigate, id) =>
    navigate('ServiceRequest', { id, shouldNavigateToRate: true }),
  ),
  ring_ding: openLiveView,
  ring_motion: openLiveView,
  ring_battery: opens('device_id', readId, (navigate, id) => navigate('RingDeviceActivityFeed', { id })),
  intercom_call: ({ token, room_name }) =>
    token && room_name
      ? {
          offline: 'never',
          open: ({ navigate }) => navigate('IntercomCall', { token: String(token), roomName: String(room_name) }),
        }
      : undefined,
  amenity_reservation_upcoming: opens(
    'reservation_id',
    readText,
    (navigate, reservationId) => navigate('Reservations', { screen: 'ReservationDetail', params: { reservationId } }),
    'never',
  ),
  amenity_reservation_canceled: () => undefined,
  resolve_stuck_codes: ({ hub_reboot_date }) => {
    const rebootDate = String(hub_reboot_date)
    return isFuture(parseISO(rebootDate)) ? { offline: 'always', open: openHubTab(rebootDate) } : undefined
  },
  leak_detected: (_fields, notification) => ({
    offline: 'always',
    open: isRead(notification) ? undefined : ({ navigate }) => navigate('LeakAlertNavigator', notification),
  }),
  away_mode_disabled: () => undefined,
}

const openHubTab =
  (rebootDate: string) =>
  ({ dispatch }: Navigation) =>
    dispatch(
      returnTo('TabNavigator', {
        screen: 'SmartHomeNavigator',
        params: { screen: 'SmartHome', params: { screen: 'Hub', params: { rebootDate } } },
      }),
    )
