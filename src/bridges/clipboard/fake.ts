import { fakeState } from '../fakes'
import type { Clipboard } from './types'

const state = fakeState(() => ({ text: '' }))

export const clipboard = {
  state,
  copy: async (text) => {
    state.text = text
  },
} satisfies Clipboard & { state: typeof state }
