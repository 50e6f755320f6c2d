import { fakeState } from '../fakes'
import type { Analytics } from './types'

const state = fakeState(() => ({ events: [] as { name: string; parameters: Record<string, unknown> }[] }))

export const analytics: Analytics & { state: typeof state } = {
  state,
  logEvent: (name, parameters) => void state.events.push({ name, parameters }),
  getInstallationId: async () => 'installation',
}
