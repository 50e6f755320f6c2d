/*
 * Checks the screens that announce news after signing in: the new look comes first, the service
 * requests behind it, and neither may keep the resident from the lock. The tests leave these
 * screens by button, key or browser history, and each ends in expectLock, which proves that the
 * dashboard is usable again.
 */
import type { Page } from '@playwright/test'
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button, heading } from './find'
import { expect, test } from './flow'
import { hasWholeRing } from './hasWholeRing'
import { openSignedIn } from './signIn'

test.use({ hasSeenNews: false })

const newLook = (page: Page) => heading(page, "We've got a new look")
const serviceRequests = (page: Page) => heading(page, 'Service Requests')

async function expectLock(page: Page) {
  // What is due would have opened by then.
  await page.waitForTimeout(1000)
  // Playwright clicks once the button can receive the pointer, so a screen still lying over the
  // dashboard fails here.
  await button(page, 'Unlock').first().click()
  await expect(page.getByText('Unlocking...')).toBeVisible()
}

test('what is new shows once, and leads there', async ({ page }) => {
  await openSignedIn(page, residents.ben)
  await expect(newLook(page)).toBeVisible()
  await expectAccessible(page)
  await button(page, 'SHOW ME').press('Shift+Tab')
  await expect(button(page, 'Close')).toBeFocused()
  expect(await hasWholeRing(page)).toBe(true)
  await button(page, 'Skip').click()
  // Escape closes what Skip opened and must leave the news beneath it open.
  await page.keyboard.press('Escape')
  await expect(button(page, 'Cancel')).toBeHidden()
  await expect(newLook(page)).toBeVisible()
  await page.goBack()
  await expect(newLook(page)).toBeHidden()

  await expect(serviceRequests(page)).toBeVisible()
  await expectAccessible(page)
  await button(page, 'SHOW ME').click()
  await expect(page.getByRole('tab', { name: 'Service Requests', selected: true })).toBeVisible()
  // A fresh load has just what was stored to go by, so news showing again would block the lock.
  await page.reload()
  await expectLock(page)
})

test('the tour that it offers leads back to the dashboard', async ({ page }) => {
  await openSignedIn(page, residents.ben)
  await button(page, 'SHOW ME').press('Enter')
  await button(page, 'Skip').click()
  await button(page, 'Skip for now').click()
  await button(page, 'Close').press('Enter')
  await expectLock(page)
})

test('a phone that can not store that it was seen keeps nobody from the lock', async ({ page }) => {
  await page.addInitScript(() => {
    const { setItem } = Storage.prototype
    Storage.prototype.setItem = function (key, value) {
      // Just these two keys fail; other writes go through with their own storage as receiver, so
      // that signing in still works.
      if (['tourDismissed', 'serviceRequest'].includes(key)) throw new DOMException('Full', 'QuotaExceededError')
      setItem.call(this, key, value)
    }
  })
  await openSignedIn(page, residents.ben)
  await expect(newLook(page)).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(serviceRequests(page)).toBeVisible()
  await button(page, 'Close').click()
  await expectLock(page)
})
