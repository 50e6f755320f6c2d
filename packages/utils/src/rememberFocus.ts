import { Platform } from 'react-native'

/**
 * In the browser: notes what has the keyboard's focus, and returns what gives it back there, unless something else has
 * taken it meanwhile.
 */
export function rememberFocus(): () => void {
  if (Platform.OS !== 'web') return () => undefined
  const focused = document.activeElement
  return () => {
    if (focused instanceof HTMLElement && document.activeElement === document.body)
      focused.focus({ preventScroll: true })
  }
}
