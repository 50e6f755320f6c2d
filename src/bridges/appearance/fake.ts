import { fakeState } from '../fakes'
import type { Appearance } from './types'

const state = fakeState(() => ({ mode: undefined as 'light' | 'dark' | undefined }))

export const appearance: Appearance & { state: typeof state } = {
  state,
  get mode() {
    return state.mode
  },
  setMode: (mode) => {
    state.mode = mode
  },
}
