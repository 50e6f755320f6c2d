import { useRef } from 'react'

/** Runs the action unless an earlier run still waits for its request. */
export function useOneAtATime<Args extends unknown[]>(action: (...args: Args) => unknown) {
  const isRunning = useRef(false)
  return (...args: Args) => {
    if (isRunning.current) return
    isRunning.current = true
    void new Promise((resolve) => resolve(action(...args))).finally(() => {
      isRunning.current = false
    })
  }
}
