export interface Links {
  /** Hands the address to whatever the phone opens it with; rejects when there is nothing that can. */
  open: (url: string) => Promise<unknown>
  /** Rejects where the device doesn't let an app open them. */
  openWifiSettings: () => Promise<unknown>
  /** The link that started the app. */
  getInitialLink: () => Promise<string | null>
  /** Links opened while the app runs. */
  onLink: (listener: (url: string) => void) => () => void
  /** What the link service found behind an opened link. */
  onServiceLink: (listener: (link: ServiceLink) => void) => () => void
}

export interface ServiceLink {
  error?: unknown
  uri?: string
  params?: {
    '+clicked_branch_link'?: boolean
    '+non_branch_link'?: string
    '~referring_link'?: string
  }
}
