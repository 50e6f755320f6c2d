export interface Connectivity {
  /** Null when the phone can't tell. */
  isConnected: () => Promise<boolean | null>
  onChange: (listener: (connected: boolean | null) => void) => () => void
}
