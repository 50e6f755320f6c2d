/*
 * Stores Sabbath mode before signing in, then checks that going back, a link from the phone and a
 * reload leave it on, and that its own button ends it.
 */
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test('Sabbath mode ends only by its button', async ({ page }) => {
  // Init scripts run at every page load, so the reload runs this again. With ??= a stored 'false'
  // would stay and show that the mode had ended too early.
  await page.addInitScript(() => (localStorage.sabbathMode ??= 'true'))
  await openSignedIn(page, residents.ben)
  const turnOff = page.getByRole('button', { name: 'Turn Sabbath Mode Off' })
  const close = page.getByRole('button', { name: 'Go back' })
  const tabs = page.getByRole('button', { name: ', tab' })
  await expect(turnOff).toBeVisible()
  await expect(close).toBeHidden()
  await expectAccessible(page)

  await page.evaluate(() => history.back())
  await page.evaluate(() => window.phone?.raise?.('links.opened', 'habitra://home'))
  await page.waitForTimeout(500)
  await expect(turnOff).toBeVisible()
  await page.reload()
  await turnOff.click()
  await close.click()
  await expect(tabs.first()).toBeVisible()
  expect(await page.evaluate(() => localStorage.sabbathMode)).toBe('false')
})
