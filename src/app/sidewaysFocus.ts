import { Platform } from 'react-native'

/** Room for the ring around the control, and a sign of what comes beside it. */
const EDGE = 16

/**
 * Where a row scrolls sideways, a browser is content once 32 points of the control with the keyboard show: the row moves
 * on until all of it does. Not under a mouse: its click would be lost.
 */
export function showFocusInRows() {
  if (Platform.OS !== 'web') return
  window.addEventListener('focusin', ({ target }) => {
    if (!(target instanceof HTMLElement) || !target.matches(':focus-visible')) return
    const row = findRow(target)
    if (!row) return
    const control = target.getBoundingClientRect()
    const { left, right } = row.getBoundingClientRect()
    const before = control.left - EDGE - left
    const after = control.right + EDGE - right
    if (before < 0 || after > 0) row.scrollLeft += before < 0 ? before : Math.min(before, after)
  })
}

function findRow(control: Element) {
  for (let area = control.parentElement; area; area = area.parentElement)
    if (area.scrollWidth > area.clientWidth && /auto|scroll/.test(getComputedStyle(area).overflowX)) return area
}
