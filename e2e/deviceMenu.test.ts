/*
 * Checks the menu of a device on the dashboard: how the keyboard moves through it, what it offers,
 * and what its screens show without a network. `openMenu` presses Enter on the opener and `option`
 * finds an entry by its whole name, so most steps run without a pointer. Double clicks and taps
 * are tested where the pointer itself could go wrong. The last test has its own list of expected
 * errors, because it cuts the network on purpose.
 */
import type { Page } from '@playwright/test'
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { shownText } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

const openMenu = (page: Page, device: string) => page.getByRole('button', { name: `${device} Menu` }).press('Enter')
const option = (page: Page, name: string) => page.getByRole('menuitem', { name, exact: true })

test('the keyboard renames a device by its menu, takes it off the dashboard and finds itself at the menu again', async ({
  page,
}) => {
  await openSignedIn(page, residents.ben)
  await openMenu(page, 'Living Room')
  await expect(page.getByRole('menu')).toBeVisible()
  await expectAccessible(page)
  await page.keyboard.press('ArrowDown')
  await expect(option(page, 'View Activity')).toBeFocused()
  // Closing must give the focus back to the opener, or a keyboard user would have to start again
  // from the top of the page.
  await page.keyboard.press('Escape')
  await expect(page.getByRole('button', { name: 'Living Room Menu' })).toBeFocused()

  await openMenu(page, 'Living Room')
  // Inside the menu the device's name is itself a button, which leads to the field for renaming.
  await page.getByRole('button', { name: 'Living Room', exact: true }).press('Enter')
  const name = 'W'.repeat(40) // No word is wider.
  await page.getByRole('textbox', { name: 'Name' }).fill(name)
  await page.keyboard.press('Enter')
  await openMenu(page, name)
  // A ratio of 1 asks for the whole name within the window, so one that runs over the edge fails.
  await expect(page.getByRole('dialog').getByText(name)).toBeInViewport({ ratio: 1 })
  await option(page, 'Remove from Dashboard').press('Enter')
  await expect(page.getByRole('heading', { name })).toBeHidden()
})

test('a double click on the menu of a lock opens it, however slow, and chooses nothing in it', async ({ page }) => {
  await openSignedIn(page, residents.ben)
  const opener = page.getByRole('button', { name: 'Front Door Menu' })
  // A quick second press and a slow one, as the menu may be at a different stage of opening for
  // each.
  for (const pause of [100, 400]) {
    await opener.evaluate((element) => element.scrollIntoView({ block: 'center' }))
    await opener.click()
    await page.waitForTimeout(pause)
    // The mouse presses again where it already is. A second `click()` on the opener would first
    // wait until nothing covers it, and the open menu may do so. The count of 2 marks the press as
    // the second of a double click.
    await page.mouse.down({ clickCount: 2 })
    await page.mouse.up({ clickCount: 2 })
    // The next check passes as soon as it sees a menu, so one that is about to close needs time to
    // do so first.
    await page.waitForTimeout(500)
    await expect(page.getByRole('menu')).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(page.getByRole('menu')).toBeHidden()
  }
})

test('a lock is offered what a lock has', async ({ page }) => {
  await openSignedIn(page, residents.ben)
  await openMenu(page, 'Front Door')
  // A list of texts is compared in number and order too, so an additional entry fails as well.
  await expect(page.getByRole('menuitem')).toHaveText([
    'View Activity',
    'Schedule',
    'Manage Access',
    'Remove from Dashboard',
    'Manage Dashboard',
    'Report Device Issue',
  ])
  await option(page, 'Manage Access').tap()
  await expect(page.getByRole('button', { name: 'Access, tab' })).toHaveAttribute('aria-current', 'page')
})

test.describe(() => {
  test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED/] })

  test('what needs the network says so in place of what it would show, and comes with the network', async ({
    page,
    context,
  }) => {
    const offline = page.getByText('Not available while offline')
    const screens = [
      ['View Activity', /was unlocked/],
      ['Schedule', 'No Schedules set up yet'],
    ] as const
    await openSignedIn(page, residents.ben)
    // The browser loads each screen when it is first opened.
    for (const [name] of screens) {
      // This first round uses another device than the offline round, so it loads the screens
      // without fetching what they show for the Front Door.
      await openMenu(page, 'Living Room')
      await option(page, name).press('Enter')
      await expect(page.getByRole('button', { name: 'Go back' })).toBeVisible()
      await page.goBack()
    }
    await context.setOffline(true)
    for (const [name, content] of screens) {
      await openMenu(page, 'Front Door')
      await option(page, name).press('Enter')
      await expect(offline).toBeVisible()
      await context.setOffline(false)
      await expect(shownText(page, content).first()).toBeVisible()
      await page.goBack()
      // The next screen must be opened offline again, after this one has recovered.
      await context.setOffline(true)
    }
  })
})
