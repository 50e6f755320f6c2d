import { useNavigation } from '@react-navigation/native'
import { flatten, getDestination, isRead, readId, type AnyNotification } from '../../hooks/notifications'
import { useUpdateResidentNotificationsMutation } from '../../hooks/residentNotifications'
import { logEvent } from '../../utils/analytics'
import { hearNews } from '../../utils/queryClient'
import { useOfflineBannerContext } from '../OfflineBanner'
import { inboxOpenedFromPush, openedFromInbox } from './events'

/** What a tap on a notification does, and whether that leads to another screen. */
export interface NotificationAction {
  action: () => void
  link: boolean
}

/** For a notification in the inbox or, `fromPush`, one that the resident has opened outside the app. */
export function useNotificationAction(fromPush = false) {
  const navigation = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutate: markRead } = useUpdateResidentNotificationsMutation()

  return (notification: AnyNotification): NotificationAction => {
    const { event_type, resident_notification_id } = flatten(notification)
    if (!event_type) return { action: () => undefined, link: false }

    const id = readId(resident_notification_id)
    const read = () => {
      if (id !== undefined) markRead({ ids: [id] })
    }
    const showInInbox = () => (fromPush ? navigation.navigate('Inbox', { notificationId: id }) : read())
    const destination = getDestination(notification)
    const { offline, open = () => undefined } = destination ?? { offline: 'never', open: showInInbox }
    const worksOffline = offline === 'always' || (offline === 'read' && isRead(notification))

    const action = () => {
      hearNews()
      if (!fromPush) logEvent(openedFromInbox)
      else if (!destination) logEvent(inboxOpenedFromPush)
      if (destination?.isReadOnceOpen) read()
      if (worksOffline) open(navigation)
      else unavailableOffline(() => open(navigation))
    }
    return { action, link: destination ? destination.open !== undefined : fromPush }
  }
}
