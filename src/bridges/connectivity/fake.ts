import { fakeEvent, fakeState } from '../fakes'
import type { Connectivity } from './types'

const state = fakeState(() => ({ connected: true as boolean | null }))
const changes = fakeEvent<boolean | null>()

export const connectivity = {
  state,
  changes,
  isConnected: async () => state.connected,
  onChange: changes.listen,
  savesData: () => false,
} satisfies Connectivity & { state: typeof state; changes: typeof changes }
