import { Platform } from 'react-native'

const CONTROLS = 'a[href], button:enabled, input:enabled, textarea:enabled, [tabindex="0"]'

/**
 * In the browser: notes which controls stand before the focused one, and returns what hands the keyboard to the nearest
 * of them once that one has gone. Tab then goes on to what has come in its place.
 */
export function rememberPlace(): () => void {
  if (Platform.OS !== 'web') return () => undefined
  const controls = [...document.querySelectorAll<HTMLElement>(CONTROLS)]
  const before = controls
    .slice(
      0,
      controls.findIndex((control) => control === document.activeElement),
    )
    .reverse()
  return () => {
    for (const control of before) {
      if (document.activeElement !== document.body) return
      control.focus({ preventScroll: true }) // Does nothing where the control is hidden.
    }
  }
}
