const resets: (() => void)[] = []

/**
 * Unit tests get each bridge's `fake.ts` in place of the bridge. `beforeEach(resetBridges)` resets them all; listeners
 * stay subscribed, as they do on a phone.
 */
export function resetBridges() {
  resets.forEach((reset) => reset())
}

/**
 * The state of a fake: a plain record to read and set. A reset replaces its members, so read them from the record each
 * time.
 */
export function fakeState<State extends object>(initial: () => State): State {
  const state = initial()
  resets.push(() => Object.assign(state, initial()))
  return state
}

/** An event that a test raises: `connectivity.changes.raise(false)`. */
export function fakeEvent<Payload = void>() {
  const listeners = new Set<(payload: Payload) => void>()
  return {
    listen: (listener: (payload: Payload) => void) => {
      const heard = (payload: Payload) => listener(payload)
      listeners.add(heard)
      return () => void listeners.delete(heard)
    },
    raise: (payload: Payload) => listeners.forEach((listener) => listener(payload)),
    listeners: () => listeners.size,
  }
}
