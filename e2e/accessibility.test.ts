import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

for (const colorScheme of ['light', 'dark'] as const) {
  test(`everybody can read and use the main screens, in their ${colorScheme} colours`, async ({ page }) => {
    // Each screen is searched whole, which takes seconds.
    test.slow()
    await page.emulateMedia({ colorScheme })
    await page.goto('/')
    await page.getByRole('button', { name: 'Sign In' }).click()
    await expectAccessible(page)

    await openSignedIn(page, residents.ana)
    await expect(page.getByRole('button', { name: 'Apartment 311' })).toBeVisible()
    await expectAccessible(page)
    await page.getByRole('button', { name: 'Apartment 311' }).click()
    const tabs = page.getByRole('button', { name: ', tab' })
    await expect(tabs.first()).toBeVisible()
    for (const tab of await tabs.all()) {
      await tab.click()
      await expectAccessible(page)
    }
  })
}
