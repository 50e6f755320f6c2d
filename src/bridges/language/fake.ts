import { fakeState } from '../fakes'
import type { Language } from './types'

/** `tag` is this run's; what the app has set for the next one stands in `next`. */
const state = fakeState(() => ({ tag: 'en-US', next: undefined as 'en' | 'es' | undefined }))

export const language: Language & { state: typeof state } = {
  state,
  get tag() {
    return state.tag
  },
  set: (language) => {
    state.next = language
  },
}
