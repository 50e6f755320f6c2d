import { fakeEvent, fakeState } from '../fakes'
import type { Push } from './types'

/** `failure`: what the questions to the phone reject with while it is set. */
const state = fakeState(() => ({
  token: 'push-token',
  isRegistered: false,
  launchNotification: undefined as unknown,
  failure: undefined as Error | undefined,
}))
const tokens = fakeEvent<{ token: string }>()
const notifications = fakeEvent<unknown>()

async function tell<Answer>(answer: Answer) {
  if (state.failure) throw state.failure
  return answer
}

export const push = {
  state,
  tokens,
  notifications,
  getToken: () => tell(state.token),
  register: async () => {
    await tell(undefined)
    state.isRegistered = true
  },
  unregister: () => {
    state.isRegistered = false
  },
  getLaunchNotification: () => tell(state.launchNotification),
  onToken: tokens.listen,
  onNotification: notifications.listen,
} satisfies Push & Record<string, unknown>
