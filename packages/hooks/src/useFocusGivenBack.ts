import { rememberFocus } from '@habitra/utils'
import { useEffect, useRef } from 'react'

/**
 * A browser takes the focus from a button that gets disabled, as while its request runs: enabled again, it gets it back.
 * Returns what a press has to call.
 */
export function useFocusGivenBack(disabled = false) {
  const giveBack = useRef<() => void>(undefined)
  useEffect(() => {
    if (disabled) return
    giveBack.current?.()
    giveBack.current = undefined
  }, [disabled])
  return () => {
    giveBack.current = rememberFocus()
  }
}
