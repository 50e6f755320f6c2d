/*
 * Follows a resident from the account settings to the marketplace and out of the app to two
 * partners, each time through a question that must be confirmed. The units, the stubbed pages and
 * the stored flag are prepared before signing in, since the app reads them as it loads.
 */
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test('each partner of the unit leads out of the app after a question', async ({ page, platform }) => {
  // Livly is offered because of this feature; the Greystar entry, for which nothing is switched
  // on, has to stay hidden.
  for (const unit of platform.world.units) unit.features.livly_enabled = true
  // Answered inside the browser context, so these addresses need no network.
  await page.context().route(/store.example.com|www.habitra.example/, (route) => route.fulfill({ body: 'Hello' }))
  await page.addInitScript(() => localStorage.setItem('hideTfaDialog', 'true'))
  const leave = async () => {
    // Listening starts before the click and is awaited after it. The other way round, the window
    // could open unnoticed, or the wait would block the click.
    const opened = page.waitForEvent('popup')
    await page.getByRole('button', { name: 'Continue' }).click()
    return opened
  }
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Account Settings' }).click()
  await page.getByRole('link', { name: 'Marketplace' }).click()
  const store = page.getByRole('button', { name: /^Device Store/ })
  await expect(store).toBeVisible()
  await expect(page.getByRole('button', { name: 'Greystar integration' })).toBeHidden()
  await expectAccessible(page)
  await store.click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  // Cancelling must not count as an answer: the next click asks again.
  await store.click()
  await expect(await leave()).toHaveURL('https://store.example.com')

  await page.getByRole('button', { name: 'Livly integration' }).click()
  await expect(page.getByRole('heading', { name: 'Benefits of Livly' })).toBeVisible()
  await expectAccessible(page)
  await page.getByRole('button', { name: 'Get Started' }).click()
  await expect(await leave()).toHaveURL(/livly/)
})
