/** Named measurements of how long something takes on residents' phones. */
export interface Traces {
  create: (name: string) => Trace
}

interface Trace {
  start: () => Promise<unknown>
  /** Reports the time since the start. */
  stop: () => Promise<unknown>
}
