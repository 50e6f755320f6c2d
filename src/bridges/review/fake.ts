import { fakeState } from '../fakes'
import type { Review } from './types'

/** `request` can be replaced to fail or to hang. */
const state = fakeState(() => ({ available: true, requests: 0, request: async () => undefined as void }))

export const review: Review & { state: typeof state } = {
  state,
  isAvailable: async () => state.available,
  request: () => {
    state.requests += 1
    return state.request()
  },
}
