import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button } from './find'
import { expect, test } from './flow'
import { openSignedIn, signIn } from './signIn'

const goBack = (page: Page) => page.evaluate(() => history.back())

const notification = {
  unit_id: String(units.everything),
  resident_notification_id: '1',
  event_type: 'packages-status-update',
  package_id: '7002',
}
const openLinkAndNotification = (page: Page) =>
  page.evaluate((notification) => {
    window.phone?.raise?.('links.opened', 'habitra://activity-feed')
    window.phone?.raise?.('push.notification', notification)
  }, notification)

test.describe(() => {
  test.use({ expectedErrors: [/status of 500|ERR_CONTENT_LENGTH_MISMATCH/], hasSeenNews: false })

  test('new terms stand before everything else until they are accepted', async ({ page, platform }) => {
    await openSignedIn(page, residents.david)
    await expect(page.getByRole('dialog', { name: 'Terms of Service Update' })).toBeVisible()
    await expectAccessible(page)

    // Neither the back button nor what is new, a link, a notification or a reload leads past them.
    const agree = button(page, 'Agree')
    await goBack(page)
    await expect(agree).toBeVisible()
    await goBack(page)
    await openLinkAndNotification(page)
    await page.waitForTimeout(500)
    await expect(agree).toBeVisible()
    await expectAccessible(page)
    await page.reload()
    await button(page, 'Continue').click()
    await openLinkAndNotification(page)

    platform.addFault({ on: 'PATCH */accept-terms', status: 500, times: 1 })
    await agree.click()
    await expect(page.getByText('An error occurred')).toBeVisible()
    platform.addFault({ on: 'PATCH */accept-terms', cutOff: true, delay: 500 })
    await agree.click()
    await expect(button(page, 'Cancel')).toBeDisabled()
    // What the resident had opened follows the answer.
    await button(page, 'Back').click()
    await expect(page.locator('[aria-current=page]')).toHaveAccessibleName(/^Activity/)
  })
})

test.describe(() => {
  // The latter is the browser's own page for what it could not load.
  test.use({ expectedErrors: [/ERR_FAILED|Access is denied for this document/] })

  test('who declines the new terms is signed out, and can come back to them', async ({ page }) => {
    const body = '<a href="#end">To the end</a><h1 id="end">The end</h1>'
    await page.route('**/terms', (route) => route.fulfill({ contentType: 'text/html', body }))
    await page.route('**/terms', (route) => route.abort(), { times: 2 })
    // The account would begin with an invitation.
    await page.addInitScript(() => localStorage.setItem('hideTfaDialog', 'true'))
    await openSignedIn(page, residents.david)
    await button(page, 'Continue').click()
    await button(page, 'Try again').click()
    const link = page.frameLocator('iframe').getByRole('link')
    await expect(link).toBeVisible()
    await button(page, 'Cancel').click()

    await signIn(page, residents.david)
    await button(page, 'Continue').click()
    await link.click()
    await button(page, 'Agree').click()
    // The steps made inside the terms don't count for the back button.
    const account = button(page, 'Account settings')
    await expect(account).toBeVisible()
    await page.waitForTimeout(300) // The browser's history follows.
    await account.click()
    await expect(account).toBeHidden()
    await goBack(page)
    await expect(account).toBeVisible()
  })
})
