export type Orientation = 'portrait' | 'landscape'

export interface ScreenOrientation {
  /** Holds the app this way up, however the phone is turned. */
  lock: (orientation: Orientation) => void
}
