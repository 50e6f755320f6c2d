import { Platform } from 'react-native'
import { rememberPlace } from './rememberPlace'

/**
 * In the browser: notes what has the keyboard's focus, and returns what gives it back there, unless something else has
 * taken it meanwhile. Once that has gone, the keyboard goes on from its place.
 */
export function rememberFocus(): () => void {
  if (Platform.OS !== 'web') return () => undefined
  const focused = document.activeElement
  const goOn = rememberPlace()
  return () => {
    if (focused instanceof HTMLElement && document.activeElement === document.body)
      focused.focus({ preventScroll: true })
    goOn()
  }
}
