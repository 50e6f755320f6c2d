/*
 * Ties an effect store to a view: the store is created once and the view is drawn again when its
 * state changes. Effects go through `runLatest`, which looks up the current `run` when an effect
 * starts. `connect` replaces it after each drawing.
 */
import { useEffect, useState, useSyncExternalStore } from 'react'
import { createEffectStore, type EffectQueue } from './effectStore'

type Reducer<State, Event, Effect> = (state: State, event: Event, effects: EffectQueue<Effect>) => State
type Run<Event, Effect> = (effect: Effect, dispatch: (event: Event) => void) => (() => void) | void

function createConnectedStore<State, Event, Effect>(
  initialState: State,
  reducer: Reducer<State, Event, Effect>,
  run: Run<Event, Effect>,
) {
  let latestRun = run
  // `store` is assigned just below, so no effect may run while the store is being created.
  const runLatest = (effect: Effect): ReturnType<typeof run> => latestRun(effect, store.dispatch)
  const store = createEffectStore(initialState, reducer, runLatest)
  const connect = (nextRun: typeof run) => {
    latestRun = nextRun
  }
  return { ...store, connect }
}

/** `useReducer` whose reducer also queues effects; `run` is the one that the view was last drawn with. */
export function useEffectStore<State, Event, Effect>(
  initialState: State,
  reducer: Reducer<State, Event, Effect>,
  run: Run<Event, Effect>,
) {
  // The reducer and initial state of later drawings are ignored; only `run` is renewed.
  const [store] = useState(() => createConnectedStore(initialState, reducer, run))
  useEffect(() => store.connect(run))
  const state = useSyncExternalStore(store.subscribe, store.getState, store.getState)
  return [state, store.dispatch] as const
}
