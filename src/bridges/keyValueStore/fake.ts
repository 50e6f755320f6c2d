import { fakeState } from '../fakes'
import type { KeyValueStore } from './types'

/** `failure`: what every operation rejects with while it is set. */
const state = fakeState(() => ({ entries: new Map<string, string>(), failure: undefined as Error | undefined }))

async function run<Result>(operation: (entries: Map<string, string>) => Result) {
  if (state.failure) throw state.failure
  return operation(state.entries)
}

export const keyValueStore: KeyValueStore & { state: typeof state } = {
  state,
  getItem: (key) => run((entries) => entries.get(key) ?? null),
  setItem: (key, text) => run((entries) => void entries.set(key, text)),
  removeItem: (key) => run((entries) => void entries.delete(key)),
  multiSet: (pairs) => run((entries) => pairs.forEach(([key, text]) => entries.set(key, text))),
  multiRemove: (keys) => run((entries) => keys.forEach((key) => entries.delete(key))),
  getAllKeys: () => run((entries) => [...entries.keys()]),
}
