import { fakeState } from '../fakes'
import type { Files } from './types'

/** `failure`: what saving rejects with while it is set. */
const state = fakeState(() => ({ saved: {} as Record<string, string>, failure: undefined as Error | undefined }))

export const files: Files & { state: typeof state } = {
  state,
  saveText: async (name, text) => {
    if (state.failure) throw state.failure
    state.saved = { ...state.saved, [name]: text }
  },
}
