import { Platform } from 'react-native'

const CONTROLS = 'a[href], button:enabled, input:enabled, textarea:enabled, [tabindex="0"]'
const OUT_OF_REACH = '[inert], [aria-hidden="true"]'

/**
 * In the browser: notes which controls stand before the focused one, and returns what hands the keyboard to the nearest
 * of them once that one has gone. Tab then goes on to what has come in its place.
 */
export function rememberPlace(): () => void {
  if (Platform.OS !== 'web') return () => undefined
  const { activeElement } = document
  const before = [...document.querySelectorAll<HTMLElement>(CONTROLS)]
    .filter((control) => activeElement && isBefore(control, activeElement) && isBeside(control, activeElement))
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

/** Screens that lie below have controls, too. The focused one's own screen may just have been covered. */
const isBeside = (control: Element, other: Element) => control.closest(OUT_OF_REACH)?.contains(other) ?? true
