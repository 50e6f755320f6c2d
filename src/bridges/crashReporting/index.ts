import { record } from '../standIn'
import type { CrashReporting } from './types'

export const crashReporting: CrashReporting = {
  start: ({ replayOnError }) => record('crashReporting.start', { replayOnError }),
  captureException: (error, extras) => record('crashReporting.captureException', { error, extras }),
  captureMessage: (message, extras) => record('crashReporting.captureMessage', { message, extras }),
  addBreadcrumb: (breadcrumb) => record('crashReporting.addBreadcrumb', breadcrumb),
  setUserId: (id) => record('crashReporting.setUserId', id),
  crash: async () => {
    record('crashReporting.crash')
    throw new Error('A browser has no native part that could crash')
  },
  Masked: ({ children }) => children,
  Unmasked: ({ children }) => children,
}
