/** An effect that a reducer has queued. */
export type EffectHandle = { stopped: boolean; stop?: () => void }

export type EffectQueue<Effect> = {
  start: (effect: Effect) => EffectHandle
  stop: (handle: EffectHandle) => void
}

/**
 * State that changes by events alone. What a change sets off (a request, a timer, a message) the reducer only queues; it
 * runs once the new state stands, after the effects that the same event stops. An effect may return what ends it.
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

  const stop = (handle: EffectHandle) => {
    handle.stopped = true
    handle.stop?.()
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
    stops.forEach(stop)
    for (const [handle, effect] of starts) {
      if (handle.stopped) continue
      try {
        handle.stop = run(effect) ?? undefined
      } catch (error) {
        // The others still have to run: without its time-out, a command would wait for ever.
        console.error('[device] an effect failed', error)
      }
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
      try {
        for (let next = events.shift(); next !== undefined; next = events.shift()) handleEvent(next)
      } finally {
        busy = false
      }
    },
  }
}
