import { answer, record } from '../standIn'
import type { Analytics } from './types'

export const analytics: Analytics = {
  logEvent: (name, parameters) => record('analytics.logEvent', { name, parameters }),
  getInstallationId: async () => {
    const id = answer('installationId')
    if (!id) throw new Error('Nobody plays the analytics service')
    return id
  },
}
