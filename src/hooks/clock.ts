import { appState } from '../bridges/appState'

/* What changes with time alone: `useSyncExternalStore` looks at it again with each tick. */

export const every = (pause: number) => (look: () => void) => {
  look() // What was drawn ahead may be opened much later, and React doesn't look again by itself.
  const timer = setInterval(look, pause)
  // The timers of an Android phone stand still while it sleeps: in the morning the next one may be a whole pause away.
  const stopFollowing = appState.onChange((status) => status === 'active' && look())
  return () => {
    clearInterval(timer)
    stopFollowing()
  }
}

export const everySecond = every(1000)
export const everyMinute = every(60_000)
