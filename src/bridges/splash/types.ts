/** What covers the app from its start until there is something to show. */
export interface Splash {
  hide: () => void
}
