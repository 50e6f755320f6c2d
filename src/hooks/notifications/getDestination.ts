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

type ScreenName = keyof ReactNavigation.RootParamList

interface Navigation extends Pick<NavigationProp<ReactNavigation.RootParamList>, 'dispatch'> {
  navigate(screen: ScreenName, params?: object): void
}

/** Where a notification leads. */
interface Destination {
  /** Whether it opens without a network: "read" if the resident has opened it before. */
  offline: 'always' | 'read' | 'never'
  /** Absent when it leads nowhere any more. */
  open?: (navigation: Navigation) => void
  /** For a screen that shows the news and doesn't mark it read itself. */
  isReadOnceOpen?: boolean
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
  return isKnown(fields.event_type) ? leads[fields.event_type].getDestination(fields, notification) : undefined
}

const isKnown = (type: unknown): type is NotificationEventType => typeof type === 'string' && Object.hasOwn(leads, type)

/** Pushed ids are text. */
export const readId = (value: unknown) => (Number.isInteger(Number(value || NaN)) ? Number(value) : undefined)
const readText = (value: unknown) => (value ? String(value) : undefined)

interface Lead {
  /** Whoever opens it has seen the news: it marks what `getNewsOf` names read itself. */
  screen?: ScreenName
  getDestination: (fields: Fields, notification: AnyNotification) => Destination | undefined
}

/** Opens the screen of the record that the field names; without its id there is none to show. */
const opens = <Name extends ScreenName, Id>(
  screen: Name,
  field: Field,
  read: (value: unknown) => Id | undefined,
  getParams: (id: Id) => ReactNavigation.RootParamList[Name],
  offline: Destination['offline'] = 'read',
): Lead => ({
  screen,
  getDestination: (fields) => {
    const id = read(fields[field])
    return id === undefined ? undefined : { offline, open: ({ navigate }) => navigate(screen, getParams(id)) }
  },
})

const leadsNowhere: Lead = { getDestination: () => undefined }

const openPackage = opens('PackageDetails', 'package_id', readId, (id) => ({ id }))
const openServiceRequest = opens('ServiceRequest', 'service_request_id', readText, (id) => ({ id }))
const openLiveView = opens('LiveView', 'device_id', readId, (deviceId) => ({ deviceId }), 'never')

const leads: Record<NotificationEventType, Lead> = {
  'broadcast-message-create': opens('BroadcastMessage', 'broadcast_message_id', readText, (id) => ({ id })),
  'packages-status-update': openPackage,
  'packages-note-create': openPackage,
  'service-request-complete': opens('ServiceRequest', 'service_request_id', readText, (id) => ({
    id,
    shouldNavigateToRate: true,
  })),
  'service-request-create': openServiceRequest,
  'service-request-note-create': openServiceRequest,
  'service-request-reopen': openServiceRequest,
  ring_ding: openLiveView,
  ring_motion: openLiveView,
  ring_battery: opens('RingDeviceActivityFeed', 'device_id', readId, (id) => ({ id })),
  intercom_call: {
    screen: 'IntercomCall',
    getDestination: ({ token, room_name }) =>
      token && room_name
        ? {
            offline: 'never',
            open: ({ navigate }) => navigate('IntercomCall', { token: String(token), roomName: String(room_name) }),
          }
        : undefined,
  },
  amenity_reservation_upcoming: opens(
    'Reservations',
    'reservation_id',
    readText,
    (reservationId) => ({ screen: 'ReservationDetail', params: { reservationId } }),
    'never',
  ),
  amenity_reservation_canceled: leadsNowhere,
  resolve_stuck_codes: {
    getDestination: ({ hub_reboot_date }) => {
      const rebootDate = String(hub_reboot_date)
      return isFuture(parseISO(rebootDate))
        ? { offline: 'always', open: openHubTab(rebootDate), isReadOnceOpen: true }
        : undefined
    },
  },
  leak_detected: {
    getDestination: (_fields, notification) => ({
      offline: 'always',
      open: isRead(notification) ? undefined : ({ navigate }) => navigate('LeakAlertNavigator', notification),
    }),
  },
  away_mode_disabled: leadsNowhere,
}

/** The news that a screen answers, for `useMarkResidentNotificationsRead`: all that lead there. */
export const getNewsOf = (screen: ScreenName) =>
  Object.keys(leads).filter((type): type is NotificationEventType => isKnown(type) && leads[type].screen === screen)

export const SERVICE_REQUEST_EVENT_TYPES = getNewsOf('ServiceRequest')
export const BROADCAST_EVENT_TYPES = getNewsOf('BroadcastMessage')

const openHubTab =
  (rebootDate: string) =>
  ({ dispatch }: Navigation) =>
    dispatch(
      returnTo('TabNavigator', {
        screen: 'SmartHomeNavigator',
        params: { screen: 'SmartHome', params: { screen: 'Hub', params: { rebootDate } } },
      }),
    )
