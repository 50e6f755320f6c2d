import { listen, record } from '../standIn'
import type { Watch } from './types'

export const watch: Watch = {
  login: () => record('watch.login'),
  setUnit: (unit) => record('watch.setUnit', unit),
  logout: () => record('watch.logout'),
  onAnalyticsEvent: (listener) => listen('watch.analyticsEvent', listener),
}
