import { useEffect, useRef, useSyncExternalStore } from 'react'

const neverChanges = () => () => undefined

/** The value that the view was drawn with before this time, absent the first time. */
export function usePrevious<T>(value: T): T | undefined {
  const kept = useRef<T>(undefined)
  // Read as a store, because the compiler lets no component read a ref while drawing.
  const previous = useSyncExternalStore(neverChanges, () => kept.current)
  useEffect(() => {
    kept.current = value
  })
  return previous
}

/** Keeps count of how often a view was drawn; React's developer tools show it among the view's hooks. */
export function useRenderCount(_label: string) {
  const drawn = useRef(0)
  useEffect(() => {
    drawn.current += 1
  })
}
