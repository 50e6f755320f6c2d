import { useRef } from 'react'

/**
 * Runs a dialog's action unless an earlier run still waits for its request, or the dialog is on its way out: a phone's
 * keyboard can still send its text then.
 */
export function useOneAtATime<Args extends unknown[]>(isOpen: boolean, action: (...args: Args) => unknown) {
  const isRunning = useRef(false)
  return (...args: Args) => {
    if (!isOpen || isRunning.current) return
    isRunning.current = true
    void new Promise((resolve) => resolve(action(...args))).finally(() => {
      isRunning.current = false
    })
  }
}
