/** Push messages of the platform, through the phone's own service. */
export interface Push {
  /** Android: this installation's token. Rejects in a build without push messages. */
  getToken: () => Promise<string>
  /** iPhone: asks the phone to register; the token then comes through `onToken`. */
  register: () => void
  /** The data of the message that started the app, unchecked; nothing when it was started otherwise. */
  getLaunchNotification: () => Promise<unknown>
  /** Each new token of this installation. */
  onToken: (listener: (event: { token: string }) => void) => () => void
  /** The data of each message received while the app runs, unchecked. */
  onNotification: (listener: (data: unknown) => void) => () => void
}
