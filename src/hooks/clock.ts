/* What changes with time alone: `useSyncExternalStore` looks at it again with each tick. */

export const every = (pause: number) => (look: () => void) => {
  look() // What was drawn ahead may be opened much later, and React doesn't look again by itself.
  const timer = setInterval(look, pause)
  return () => clearInterval(timer)
}

export const everySecond = every(1000)
export const everyMinute = every(60_000)
