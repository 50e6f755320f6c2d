/*
 * Walks through the sign-in form, the choice of units and the tabs of Apartment 311, once in each
 * colour scheme, and expects every stop to be accessible and to have exactly one top heading.
 */
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

for (const colorScheme of ['light', 'dark'] as const) {
  test(`everybody can read and use the main screens, in their ${colorScheme} colours`, async ({ page }) => {
    // Each screen is searched whole, which takes seconds.
    test.slow()
    const expectPage = async () => {
      await expectAccessible(page)
      await expect(page.getByRole('heading', { level: 1 })).toHaveCount(1)
    }
    // Set before the first load, so that the app already starts in this scheme.
    await page.emulateMedia({ colorScheme })
    await page.goto('/')
    await page.getByRole('button', { name: 'Sign In' }).click()
    await expectPage()

    await openSignedIn(page, residents.ana)
    await expect(page.getByRole('button', { name: 'Apartment 311' })).toBeVisible()
    await expectPage()
    await page.getByRole('button', { name: 'Apartment 311' }).click()
    const tabs = page.getByRole('button', { name: ', tab' })
    // all() doesn't wait for anything: called too early it could return an empty list, and the
    // loop would pass without checking a tab.
    await expect(tabs.first()).toBeVisible()
    for (const tab of await tabs.all()) {
      await tab.click()
      await expectPage()
    }
  })
}
