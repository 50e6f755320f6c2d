import { useRef } from 'react'
import { runToEnd } from './runToEnd'

/**
 * Runs the action behind a question unless an earlier run still waits for its request, or the question is on its way out:
 * a phone's keyboard can still send its text then. After a failure, which is the caller's, it can run again.
 */
export function useOneAtATime<Args extends unknown[], Result>(isOpen: boolean, action: (...args: Args) => Result) {
  const isRunning = useRef(false)
  return (...args: Args) => {
    if (!isOpen || isRunning.current) return
    isRunning.current = true
    return runToEnd(
      () => action(...args),
      () => {
        isRunning.current = false
      },
    )
  }
}
