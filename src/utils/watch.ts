import { getPhoneSystem } from '@habitra/utils'
import { watch } from '../bridges/watch'
import type { AnalyticsEvent } from './analytics'
import { createNativeSubscription } from './nativeSubscription'

const analyticsEvents = createNativeSubscription(watch.onAnalyticsEvent)

const isAnalyticsEvent = (event: unknown): event is AnalyticsEvent =>
  typeof event === 'object' && event !== null && 'name' in event && typeof event.name === 'string'

/** The companion app on the watch, which only iPhones have. */
export const WatchBridge = {
  login: (account: { email: string; password: string }) => {
    if (getPhoneSystem() === 'ios') watch.login(account)
  },
  /** `deviceIds`: the unit's locks in the order in which the watch shows them. */
  setUnit: ({ unitId, deviceIds }: { unitId?: number; deviceIds: number[] }) => {
    if (getPhoneSystem() === 'ios' && unitId) watch.setUnit({ unitId, deviceIds })
  },
  logout: () => {
    if (getPhoneSystem() === 'ios') watch.logout()
  },
  /** What the resident does on the watch is counted like what happens on the phone. */
  subscribeToAnalyticsEvents: (listener: (event: AnalyticsEvent) => void) =>
    analyticsEvents.replace((event) => {
      if (isAnalyticsEvent(event)) listener(event)
    }),
  unsubscribeFromAnalyticsEvents: analyticsEvents.remove,
}
