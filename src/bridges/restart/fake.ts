import { fakeState } from '../fakes'
import type { Restart } from './types'

const state = fakeState(() => ({ requests: 0 }))

export const restart: Restart & { state: typeof state } = {
  state,
  request: () => {
    state.requests += 1
  },
}
