import { fakeState } from '../fakes'
import type { Restart } from './types'

const state = fakeState(() => ({ requests: 0 }))

export const restart = {
  state,
  request: () => {
    state.requests += 1
  },
} satisfies Restart & { state: typeof state }
