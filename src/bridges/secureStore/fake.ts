import { fakeState } from '../fakes'
import type { SecureEntry, SecureStore } from './types'

/** `failure`: what reads and writes reject with while it is set; `prompts`: the titles that the owner was asked under. */
const state = fakeState(() => ({
  entries: new Map<string, SecureEntry>(),
  biometryType: null as string | null,
  failure: undefined as Error | undefined,
  prompts: [] as string[],
}))

async function run<Result>(operation: () => Result) {
  if (state.failure) throw state.failure
  return operation()
}

export const secureStore: SecureStore & { state: typeof state } = {
  state,
  getSupportedBiometryType: async () => state.biometryType,
  getItem: (server, options) =>
    run(() => {
      const entry = state.entries.get(server)
      if (entry && options?.biometricPrompt !== undefined) state.prompts.push(options.biometricPrompt)
      return entry ?? false
    }),
  setItem: (server, entry) =>
    run(() => {
      state.entries.set(server, { ...entry })
      return true
    }),
  removeItem: (server) => run(() => void state.entries.delete(server)),
}
