import { fakeState } from '../fakes'
import type { Splash } from './types'

const state = fakeState(() => ({ visible: true }))

export const splash: Splash & { state: typeof state } = {
  state,
  hide: () => {
    state.visible = false
  },
}
