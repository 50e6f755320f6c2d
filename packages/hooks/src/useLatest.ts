import { useEffect, useRef } from 'react'

/** For what runs later than the drawing that made it: a reference to the value of the last drawing. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value)
  useEffect(() => {
    latest.current = value
  }, [value])
  return latest
}
