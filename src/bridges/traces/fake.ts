import { fakeState } from '../fakes'
import type { Traces } from './types'

const state = fakeState(() => ({ started: [] as string[], stopped: [] as string[] }))

export const traces: Traces & { state: typeof state } = {
  state,
  create: (name) => ({
    start: async () => void state.started.push(name),
    stop: async () => void state.stopped.push(name),
  }),
}
