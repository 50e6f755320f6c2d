import { useEffect } from 'react'
import { logEvent } from '../../utils/analytics'
import { WatchBridge } from '../../utils/watch'

/** Counts what the resident does on the watch. */
export function useAppleWatchAnalytics() {
  useEffect(() => {
    WatchBridge.subscribeToAnalyticsEvents(logEvent)
    return WatchBridge.unsubscribeFromAnalyticsEvents
  }, [])
}
