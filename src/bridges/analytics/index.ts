import { record } from '../standIn'
import type { Analytics } from './types'

export const analytics: Analytics = {
  logEvent: (name, parameters) => record('analytics.logEvent', { name, parameters }),
}
