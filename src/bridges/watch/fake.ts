import { fakeEvent, fakeState } from '../fakes'
import type { Watch, WatchUnit } from './types'

const state = fakeState(() => ({
  account: undefined as { email: string; password: string } | undefined,
  unit: undefined as WatchUnit | undefined,
  logouts: 0,
}))
const analyticsEvents = fakeEvent<unknown>()

export const watch = {
  state,
  analyticsEvents,
  login: (account) => {
    state.account = account
  },
  setUnit: (unit) => {
    state.unit = unit
  },
  logout: () => {
    state.account = undefined
    state.logouts += 1
  },
  onAnalyticsEvent: analyticsEvents.listen,
} satisfies Watch & Record<string, unknown>
