import type { Page } from '@playwright/test'

type TouchType = 'touchStart' | 'touchMove' | 'touchEnd'

/** Returns a function that moves a finger over the page, which the browser takes for a real one. */
export async function touch(page: Page) {
  const browser = await page.context().newCDPSession(page)
  return (type: TouchType, ...touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints })
}
