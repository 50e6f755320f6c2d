/** An effect that a reducer has queued. */
export type EffectHandle = { stopped: boolean; stop?: () => void }

export type EffectQueue<Effect> = {
  start: (effect: Effect) => EffectHandle
  stop: (handle: EffectHandle) => void
}

/**
 * State that changes by events alone. What a change sets off (a request, a timer, a message) the reducer only queues; it
 * runs once the new state stands, after the effects that the same event stops. An effect may return what ends it.
 *
 * One that fails keeps no other from running: without its time-out, a request would wait for ever. After that `dispatch`
 * throws what it failed with.
 */
export function createEffectStore<State, Event, Effect>(
  initialState: State,
  reducer: (state: State, event: Event, effects: EffectQueue<Effect>) => State,
  run: (effect: Effect) => (() => void) | void,
) {
  let state = initialState
  let busy = false
  const events: Event[] = []
  const listeners = new Set<() => void>()
  const failures: unknown[] = []

  const attempt = (step: () => void) => {
    try {
      step()
    } catch (error) {
      failures.push(error)
    }
  }

  const handleEvent = (event: Event) => {
    const stops: EffectHandle[] = []
    const starts: [EffectHandle, Effect][] = []
    state = reducer(state, event, {
      start: (effect) => {
        const handle = { stopped: false }
        starts.push([handle, effect])
        return handle
      },
      stop: (handle) => stops.push(handle),
    })
    listeners.forEach((listener) => listener())
    for (const handle of stops) {
      handle.stopped = true
      attempt(() => handle.stop?.())
    }
    for (const [handle, effect] of starts) {
      if (!handle.stopped) attempt(() => (handle.stop = run(effect) ?? undefined))
    }
  }

  return {
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    dispatch: (event: Event) => {
      events.push(event)
      // An event that an effect raises waits until the effects of the present one have run.
      if (busy) return
      busy = true
      for (let next = events.shift(); next !== undefined; next = events.shift()) {
        const present = next
        attempt(() => handleEvent(present))
      }
      busy = false
      const [first, ...others] = failures.splice(0)
      others.forEach((error) => console.error('another effect failed, too', error))
      if (first !== undefined) throw first
    },
  }
}
