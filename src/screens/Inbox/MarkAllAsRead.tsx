import { PressableOpacity, Typography } from '@habitra/native-ui'
import {
  useHasUnreadResidentNotificationsQuery,
  useMarkAllResidentNotificationsReadMutation,
} from '../../hooks/residentNotifications'
import { logEvent } from '../../utils/analytics'
import { useErrorBanner } from '../../utils/banners'
import type { ResidentNotification } from '../../utils/residentNotifications'
import { markAllRead } from './events'
import { localeStrings } from './strings'

interface MarkAllAsReadProps {
  data: readonly ResidentNotification[]
  unitId: number | undefined
}

/** Only there while something is unread. */
export function MarkAllAsRead({ data, unitId }: MarkAllAsReadProps) {
  const { showError, withdrawError } = useErrorBanner('notifications')
  const { data: hasUnread } = useHasUnreadResidentNotificationsQuery(
    { unit_id: unitId ? [unitId] : undefined },
    { enabled: Boolean(unitId) },
  )
  const { mutateAsync, isPending } = useMarkAllResidentNotificationsReadMutation(unitId, {
    onMutate: () => withdrawError(),
    onError: () => showError(),
  })
  if (!hasUnread || data.length === 0) return null
  const mark = () => {
    logEvent(markAllRead)
    return mutateAsync().catch(() => undefined) // The mutation has told the resident.
  }
  return (
    <PressableOpacity role="button" disabled={isPending} hitSlop={12} onPress={mark}>
      <Typography
        variation="semibold.caption.large"
        color="primary"
        style={{ textDecorationLine: isPending ? 'none' : 'underline' }}
      >
        {localeStrings.mark_all_read}
      </Typography>
    </PressableOpacity>
  )
}
