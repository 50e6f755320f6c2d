/** Push messages of the platform, through the phone's own service. */
export interface Push {
  /**
   * Android: this installation's token. `kind` is what the phone's settings call the notifications. Rejects in a build
   * without push messages.
   */
  getToken: (kind: string) => Promise<string>
  /**
   * iPhone: asks the phone to register, which may take until there is a network; the token comes through `onToken`.
   * Rejects in a build without push messages.
   */
  register: () => Promise<void>
  /** Has the phone fall silent until it is registered again, whatever the platform still sends. */
  unregister: () => void
  /** The data of the message that was tapped to start the app, unchecked; nothing when it was started otherwise. */
  getLaunchNotification: () => Promise<unknown>
  /** Each new token of this installation. */
  onToken: (listener: (event: { token: string }) => void) => () => void
  /** The data of each message that is tapped while the app runs, unchecked. */
  onNotification: (listener: (data: unknown) => void) => () => void
}
