/** The companion app on an iPhone's watch. */
export interface Watch {
  login: (account: { email: string; password: string }) => void
  /** The locks that the watch offers, in this order. */
  setUnit: (unit: WatchUnit) => void
  logout: () => void
  /** What the resident did on the watch, unchecked. */
  onAnalyticsEvent: (listener: (event: unknown) => void) => () => void
}

export interface WatchUnit {
  unitId: number
  deviceIds: number[]
}
