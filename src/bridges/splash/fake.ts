import { fakeState } from '../fakes'
import type { Splash } from './types'

const state = fakeState(() => ({ visible: true }))

export const splash = {
  state,
  hide: () => {
    state.visible = false
  },
} satisfies Splash & { state: typeof state }
