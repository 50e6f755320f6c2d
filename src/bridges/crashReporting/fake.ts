import { fakeState } from '../fakes'
import type { Breadcrumb, CrashReporting, CrashReportingOptions, Extras } from './types'

const state = fakeState(() => ({
  started: undefined as CrashReportingOptions | undefined,
  /** Exceptions and messages, in the order in which they were reported. */
  reports: [] as { report: unknown; extras?: Extras }[],
  breadcrumbs: [] as Breadcrumb[],
  userId: null as string | number | null,
}))

const capture = (report: unknown, extras?: Extras) => void state.reports.push(extras ? { report, extras } : { report })

export const crashReporting: CrashReporting & { state: typeof state } = {
  state,
  start: (options) => {
    state.started = options
  },
  captureException: capture,
  captureMessage: capture,
  addBreadcrumb: (breadcrumb) => void state.breadcrumbs.push(breadcrumb),
  setUserId: (id) => {
    state.userId = id
  },
  crash: async () => {
    throw new Error('Crashed')
  },
  Masked: ({ children }) => children,
  Unmasked: ({ children }) => children,
}
