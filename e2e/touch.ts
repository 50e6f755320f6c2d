import type { Page } from '@playwright/test'

type TouchType = 'touchStart' | 'touchMove' | 'touchEnd'

/** Returns a function that moves a finger over the page, which the browser takes for a real one. */
export async function touch(page: Page) {
  const browser = await page.context().newCDPSession(page)
  return (type: TouchType, ...touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints })
}

/** Over half of a phone's width. */
export async function swipeLeft(page: Page) {
  const finger = await touch(page)
  await finger('touchStart', { x: 330, y: 300 })
  for (let x = 310; x > 60; x -= 20) await finger('touchMove', { x, y: 300 })
  await finger('touchEnd')
}
