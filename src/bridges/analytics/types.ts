export interface Analytics {
  /** Neither waits nor fails: delivery is the service's business. */
  logEvent: (name: string, parameters: Record<string, unknown>) => void
}
