import { useEffect, useState } from 'react'
import { Platform } from 'react-native'
import { useBrowserListener } from './useWebEvent'

/** Milliseconds, longer than the way in and than a tap. */
const WAY_IN = 400

/**
 * In the browser: whether what slides in over a screen takes presses already. On its way it takes none, nor until a press has
 * ended that began meanwhile: that one is meant for what was there before, and would be lost between the two.
 */
export function useTakesPresses(isShown: boolean) {
  const [isAtRest, setIsAtRest] = useState(false)
  const [presses, setPresses] = useState(0)
  useEffect(() => {
    if (Platform.OS !== 'web') return
    const timer = setTimeout(() => setIsAtRest(isShown), isShown ? WAY_IN : 0)
    return () => clearTimeout(timer)
  }, [isShown, presses])
  const wait = () => {
    if (isShown && !isAtRest) setPresses((count) => count + 1)
  }
  useBrowserListener(() => document, 'pointerdown', wait, { capture: true })
  return Platform.OS !== 'web' || !isShown || isAtRest
}
