/*
 * Shows the captured push notifications as groups of rows: time of receipt, user, event type, then
 * the remaining fields of the payload. The list comes from the debug menu's context; this screen
 * neither captures nor changes anything.
 */
import {
  AssistiveText,
  FlatListItemSeparator,
  ListItemContainer,
  ListItemLabelValue,
  useTheme,
} from '@habitra/native-ui'
import { ScrollView } from 'react-native'
import type { CapturedPushNotification } from '../../../app/store/atoms/capturedNotifications'
import { useDebugCapturedPushNotifications } from '../../../components/DebugMenuContext'
import { toSafe } from './toSafeJson'

/** What has arrived while the debug menu was offered. */
export function PushNotificationsPlayground() {
  const { colors } = useTheme()
  // The keys below count down from the length, so that an entry added in front leaves the others
  // theirs: three entries have 3, 2 and 1, and a fourth before them gets 4.
  const captured = useDebugCapturedPushNotifications()
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }}>
      <AssistiveText>
        In order to capture push notification data, trigger a push notification while the app is open and in the
        foreground. Then open the Notification Center and tap directly on the notification.
      </AssistiveText>
      {captured.map((notification, index) => (
        <PushNotificationItem key={captured.length - index} {...notification} />
      ))}
    </ScrollView>
  )
}

function PushNotificationItem({ receivedAt, userId, data }: CapturedPushNotification) {
  // The payload goes through toSafe before it is split, so event_type and the other rows alike
  // come from the result and not from the raw data.
  const { event_type, ...others } = toSafe(data) as typeof data
  return (
    <>
      <Row label="Received At" value={new Date(receivedAt).toLocaleString()} />
      <Row label="User ID" value={String(userId)} />
      <Row label="event_type" value={String(event_type)} />
      {Object.entries(others).map(([key, value]) => (
        <Row key={key} label={key} value={JSON.stringify(value)} />
      ))}
      <FlatListItemSeparator />
    </>
  )
}

const Row = (props: { label: string; value: string }) => (
  <ListItemContainer>
    <ListItemLabelValue {...props} />
  </ListItemContainer>
)
