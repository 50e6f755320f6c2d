import { fakeState } from '../fakes'
import type { RemoteConfig } from './types'
import { remoteValue } from './value'

/** `remote`: what the next fetch finds; `fetch` can be replaced to fail or to hang. */
const state = fakeState(() => ({
  defaults: {} as Record<string, string | number | boolean>,
  remote: {} as Record<string, string | number | boolean>,
  active: {} as Record<string, string | number | boolean>,
  fetch: async () => undefined as unknown,
}))

const values = () => ({ ...state.defaults, ...state.active })

export const remoteConfig: RemoteConfig & { state: typeof state } = {
  state,
  setDefaults: async (defaults) => {
    state.defaults = defaults
  },
  fetchAndActivate: async () => {
    await state.fetch()
    state.active = state.remote
  },
  fetchAfresh: async () => {
    await state.fetch()
    const hasChanged = JSON.stringify(state.active) !== JSON.stringify(state.remote)
    state.active = state.remote
    return hasChanged
  },
  getValue: (key) => remoteValue(values()[key]),
  getAll: () => Object.fromEntries(Object.entries(values()).map(([key, value]) => [key, remoteValue(value)])),
}
