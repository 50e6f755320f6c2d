import type { Page } from '@playwright/test'

type TouchType = 'touchStart' | 'touchMove' | 'touchEnd'

/** Returns a function that moves a finger over the page, which the browser takes for a real one. */
export async function touch(page: Page) {
  const browser = await page.context().newCDPSession(page)
  return (type: TouchType, ...touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints })
}

/** Over half of a phone's width. */
export const swipeLeft = (page: Page) => drag(page, { x: 330, y: 300 }, { x: -260 })

/** A finger's way from a point. */
export async function drag(page: Page, from: { x: number; y: number }, by: { x?: number; y?: number }) {
  const finger = await touch(page)
  const at = (part: number) => ({ x: from.x + part * (by.x ?? 0), y: from.y + part * (by.y ?? 0) })
  await finger('touchStart', from)
  for (let step = 1; step <= 13; step++) await finger('touchMove', at(step / 13))
  await finger('touchEnd')
}
