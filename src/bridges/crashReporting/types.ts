import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** What is reported leaves the phone: ids, kinds and counts, never names, codes, passwords, tokens or messages. */
export interface CrashReporting {
  /** Until it has started, and without an address, reports go nowhere. */
  start: (options: CrashReportingOptions) => void
  captureException: (error: unknown, extras?: Extras) => void
  captureMessage: (message: string, extras?: Extras) => void
  addBreadcrumb: (breadcrumb: Breadcrumb) => void
  /** Ends the app by a fault in its native part, as a test of the reports. Rejects where there is none. */
  crash: () => Promise<void>
  setUserId: (id: string | number | null) => void
  /** In recordings of a session everything inside is hidden: codes, passwords, names. */
  Masked: (props: MaskProps) => ReactNode
  /** Shown in recordings also where texts are hidden by default. */
  Unmasked: (props: MaskProps) => ReactNode
}

export interface CrashReportingOptions {
  address: string
  /** Whether a session that meets an error is recorded. */
  replayOnError: boolean
}

export type Extras = Record<string, unknown>

export interface Breadcrumb {
  type: string
  category: string
  message: string
  level: 'info' | 'warning' | 'error'
  /** Seconds since the epoch. */
  timestamp: number
  data?: Record<string, unknown>
}

interface MaskProps {
  children: ReactNode
  /** Phones put a view around the children, which without a style is as high as they are by themselves: a list has no height. */
  style?: StyleProp<ViewStyle>
}
