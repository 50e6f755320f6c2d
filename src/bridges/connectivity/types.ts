export interface Connectivity {
  /** Null when the phone can't tell. */
  isConnected: () => Promise<boolean | null>
  onChange: (listener: (connected: boolean | null) => void) => () => void
  /** Whether the resident has asked to load no more than what is needed. */
  savesData: () => boolean
}
