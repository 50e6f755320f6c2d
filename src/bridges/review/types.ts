/** The phone's dialog for rating the app; whether it really shows is the store's decision. */
export interface Review {
  isAvailable: () => Promise<boolean>
  request: () => Promise<void>
}
