import type { Page } from '@playwright/test'

/** Another tab covers the app's, as another app would on a phone, or it comes back. */
export const turn = (page: Page, visibilityState: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, visibilityState)
