import { afterInteractions } from '@habitra/utils'
import { useEffect, useEffectEvent } from 'react'
import { appState } from '../bridges/appState'
import { supportChat } from '../bridges/supportChat'
import { useDebugCapturePushNotification } from '../components/DebugMenuContext'
import { useNotificationAction } from '../components/NotificationAction'
import {
  clearReceivedNotification,
  registerNotificationListener,
  type NotificationPayload,
} from '../hooks/notifications'
import { useAreTermsDue, useProfileQuery } from '../hooks/profile'
import { registerPushNotificationToken } from '../utils/push'
import { useUnitId } from '../utils/units'

/** Has the platform and the support chat reach this phone, and opens what the resident was told of. */
export function usePushNotifications() {
  useOpenedNotification()
  useEffect(() => void registerPushNotificationToken(), [])
  useEffect(
    () =>
      appState.onChange((status) => {
        if (status === 'active') supportChat.handlePushMessages()
      }),
    [],
  )
}

/**
 * A notification for another unit stays pending: that unit becomes the current one, and its tabs find it here. So it does
 * while new terms wait for an answer.
 */
function useOpenedNotification() {
  const unitId = useUnitId()
  const areTermsDue = useAreTermsDue()
  const getAction = useNotificationAction(true)
  const { data: profile } = useProfileQuery()
  const capture = useDebugCapturePushNotification()
  const open = useEffectEvent((notification: NotificationPayload) => {
    clearReceivedNotification('opened')
    capture(profile?.id, notification)
    getAction(notification).action()
  })

  useEffect(() => {
    if (areTermsDue) return
    let cancel = () => {}
    const stop = registerNotificationListener((notification) => {
      cancel()
      if (String(notification.unit_id) === String(unitId)) cancel = afterInteractions(() => open(notification))
    })
    return () => {
      cancel()
      stop()
    }
  }, [unitId, areTermsDue])
}
