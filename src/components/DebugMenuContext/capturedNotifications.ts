import { useAtomValue, useSetAtom } from 'jotai'
import { useLayoutEffect, useRef } from 'react'
import { notificationsAtom, type CapturedPushNotification } from '../../app/store/atoms/capturedNotifications'
import { useDebugMenuContext } from './DebugMenuContext'

export const useDebugCapturedPushNotifications = () => useAtomValue(notificationsAtom)

/** Returns a function that records a notification while the debug menu is offered, also if it was not when it was returned. */
export function useDebugCapturePushNotification() {
  const [enabled] = useDebugMenuContext()
  const isEnabled = useRef(enabled)
  useLayoutEffect(() => {
    isEnabled.current = enabled
  }, [enabled])
  const change = useSetAtom(notificationsAtom)
  return (userId: unknown, data: CapturedPushNotification['data']) => {
    if (isEnabled.current) change((captured) => [{ userId, receivedAt: Date.now(), data }, ...captured])
  }
}
