export interface Analytics {
  /** Neither waits nor fails: delivery is the service's business. */
  logEvent: (name: string, parameters: Record<string, unknown>) => void
  /** What the service knows this installation by. Rejects in a build without the service. */
  getInstallationId: () => Promise<string>
}
