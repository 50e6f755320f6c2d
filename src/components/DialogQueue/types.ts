export interface AlertOptions {
  title: string
  message: string
  /** What "OK" does. With it the alert can also be cancelled. */
  onConfirm?: () => void
}

/** The phone's own alert; a browser has none, so the app's dialogs take its place there. */
export type UseAlert = () => (options: AlertOptions) => void
