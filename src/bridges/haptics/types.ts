/** Answers a touch that has moved something. The phone plays nothing when its owner wants no touch feedback. */
export interface Haptics {
  light: () => void
}
