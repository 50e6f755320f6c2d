import { fakeState } from '../fakes'
import type { Clipboard } from './types'

const state = fakeState(() => ({ text: '' }))

export const clipboard: Clipboard & { state: typeof state } = {
  state,
  copy: async (text) => {
    state.text = text
  },
}
