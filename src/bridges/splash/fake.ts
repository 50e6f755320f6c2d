import { fakeState } from '../fakes'
import type { Splash } from './types'

const state = fakeState(() => ({ isKept: false, visible: true }))

export const splash: Splash & { state: typeof state } = {
  state,
  keep: () => {
    state.isKept = true
  },
  hide: () => {
    state.visible = false
  },
}
