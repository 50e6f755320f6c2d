/** The outside service in which residents write with support; it shows its own screens above the app. */
export interface SupportChat {
  logout: () => Promise<unknown>
  /** Android: where the service sends its messages. */
  setPushToken: (token: string) => Promise<unknown>
  /** Android: lets the service show what arrived while the app was away. */
  handlePushMessages: () => void
}
