import type { Traces } from './types'

/** Seen under "Timings" in the browser's performance tools. */
export const traces: Traces = {
  create: (name) => {
    let start = 0
    return {
      start: async () => {
        start = performance.now()
      },
      stop: async () => performance.measure(name, { start }),
    }
  },
}
