import { Platform } from 'react-native'

const CONTROLS = 'a[href], button:enabled, input:enabled, textarea:enabled, [tabindex="0"]'
/** Screens that lie below have controls, too. */
const IN_REACH = `:is(${CONTROLS}):not([inert] *, [aria-hidden="true"] *)`

/**
 * In the browser: notes which controls stand before the focused one, and returns what hands the keyboard to the nearest
 * of them once that one has gone. Tab then goes on to what has come in its place.
 */
export function rememberPlace(): () => void {
  if (Platform.OS !== 'web') return () => undefined
  const { activeElement } = document
  const before = [...document.querySelectorAll<HTMLElement>(IN_REACH)]
    .filter((control) => activeElement && isBefore(control, activeElement))
    .reverse()
  return () => {
    for (const control of before) {
      if (document.activeElement !== document.body) return
      control.focus({ preventScroll: true }) // Does nothing where the control is hidden.
    }
  }
}

const isBefore = (control: Element, other: Element) =>
  (control.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING) !== 0
