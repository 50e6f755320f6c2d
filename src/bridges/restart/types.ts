export interface Restart {
  /** Starts the app's code afresh: nothing that was held in memory is left. */
  request: () => void
}
