/** What covers the app from its start until there is something to show. */
export interface Splash {
  /** From the start on: a phone would take it away with the first view, which is still empty. */
  keep: () => void
  hide: () => void
}
