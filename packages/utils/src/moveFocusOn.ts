import { Platform } from 'react-native'

/**
 * In the browser: a control that has gone or was disabled leaves the keyboard nowhere. It then goes on to the last button
 * of `area` that can be pressed, or to the one with the number `at` (0 in an area that is new to the resident), else to the
 * group around it.
 */
export function moveFocusOn(area: unknown, { at = -1 } = {}) {
  if (Platform.OS !== 'web' || !(area instanceof HTMLElement)) return
  const { activeElement } = document
  if (activeElement !== document.body && !activeElement?.matches(':disabled')) return
  const buttons = [...area.querySelectorAll<HTMLElement>('button:enabled')]
  const button = buttons.at(at) ?? buttons.at(-1)
  const target = button ?? area.closest<HTMLElement>('[role="group"]') ?? area
  if (!button) target.tabIndex = -1
  target.focus({ preventScroll: true })
}
