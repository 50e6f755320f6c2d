import { useEffect, useState } from 'react'

/** Whether the condition has held without a break for that many milliseconds. */
export function useTimedOut(condition: boolean, ms: number) {
  const [timedOut, setTimedOut] = useState(false)

  useEffect(() => {
    if (!condition) return
    const timer = setTimeout(() => setTimedOut(true), ms)
    return () => {
      clearTimeout(timer)
      setTimedOut(false)
    }
  }, [condition, ms])

  return timedOut
}
