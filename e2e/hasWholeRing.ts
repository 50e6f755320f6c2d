/*
 * Measures in the browser whether every ancestor with a non-visible overflow leaves room on four
 * sides for the focused element's outline.
 */
import type { Page } from '@playwright/test'

/** Whether nothing cuts off the ring around what has the keyboard's focus. */
export const hasWholeRing = (page: Page) =>
  page.evaluate(() => {
    // A focused slider thumb is measured by its parent.
    const ringed = document.querySelector(':has(> [role="slider"]:focus-visible)') ?? document.activeElement
    if (!ringed) return false
    const { outlineStyle, outlineWidth, outlineOffset } = getComputedStyle(ringed)
    const reach = parseFloat(outlineWidth) + parseFloat(outlineOffset)
    const { left, right, top, bottom } = ringed.getBoundingClientRect()
    for (let area = ringed.parentElement; area; area = area.parentElement) {
      if (getComputedStyle(area).overflowY === 'visible') continue
      const edge = area.getBoundingClientRect()
      const room = Math.min(left - edge.left, edge.right - right, top - edge.top, edge.bottom - bottom)
      // A 2px outline offset by 2px reaches 4px, and 3.5px of room still passes.
      if (room < reach - 0.5) return false
    }
    return outlineStyle !== 'none'
  })
