import { fakeState } from '../fakes'
import type { Haptics } from './types'

const state = fakeState(() => ({ played: 0 }))

export const haptics: Haptics & { state: typeof state } = {
  state,
  light: () => {
    state.played += 1
  },
}
