import type { Page } from '@playwright/test'

/**
 * The platform does the next thing that it is asked at an address that ends so, but its reply gets lost: the phone is without
 * a line for some milliseconds.
 */
export async function loseLine(page: Page, method: string, end: string, milliseconds = 2500) {
  const context = page.context()
  let isLost = false
  await page.route(`**${end}`, async (route) => {
    if (isLost || route.request().method() !== method) return route.fallback()
    isLost = true
    await route.fetch()
    await context.setOffline(true)
    await route.abort()
    setTimeout(() => void context.setOffline(false), milliseconds)
  })
}
