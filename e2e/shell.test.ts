/*
 * Checks the frame around the screens: tabs, history, keyboard focus, the space at the lower edge,
 * and what is shown while a home can't be reached. The app loads its screens ahead in idle
 * moments, so some tests hold this back with neverRest to meet a screen that isn't loaded yet,
 * while another waits until the loading is over. Tests of long waits install a clock before
 * signing in and then push it on.
 */
import type { Locator } from '@playwright/test'
import { residents } from '../local-platform'
import { card } from './find'
import { expect, test } from './flow'
import { hasWholeRing } from './hasWholeRing'
import { openSignedIn, signIn } from './signIn'

test.describe(() => {
  test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED/] })

  test('a screen that the browser has not loaded before the network went says so, and comes with the network', async ({
    page,
    context,
  }) => {
    // Init scripts run before the page's own, but only on later navigations, so this must come
    // before openSignedIn. Otherwise Community might already be loaded when the network goes.
    await page.addInitScript(neverRest)
    await openSignedIn(page, residents.ben)
    await expect(page.getByRole('button', { name: 'Dashboard, tab' })).toBeVisible()

    await context.setOffline(true)
    await page.getByRole('button', { name: 'Community, tab' }).click()
    await expect(page.getByText('Not available while offline')).toBeVisible()
    await context.setOffline(false)
    // Nothing is tapped again: the screen has to come by itself once the network is back.
    await expect(page.getByRole('heading', { name: 'Community' })).toBeAttached()
  })
})

test('a while after the start every tab shows in the first drawing after its tap', async ({ page }) => {
  // The wait begins before the sign-in, since the script may arrive during it. It takes this
  // script for the last one loaded ahead; if that order changes, the test begins too early.
  const lastScreens = page.waitForResponse(/TfaNavigator-/)
  await openSignedIn(page, residents.ben)
  await lastScreens
  const titles = { 'Smart Home': 'Smart Home', Access: 'Access', Community: 'Community', Activity: 'Activity Feed' }
  for (const [name, title] of Object.entries(titles)) {
    const tab = page.getByRole('button', { name: `${name}, tab` })
    await expect(tab).toBeVisible()
    // Click and look happen in one call inside the page, as a round trip to the test would leave
    // time for several drawings.
    const drawn = await tab.evaluate(async (button) => {
      if (button instanceof HTMLElement) button.click()
      // The callback runs just before the next drawing, so the headings found then are those about
      // to be shown.
      await new Promise(requestAnimationFrame)
      return [...document.querySelectorAll('h1')].map(({ textContent }) => textContent)
    })
    expect(drawn).toContain(title)
  }
})

test("the browser's back button closes a dialog, then leaves the screen, and at last the page", async ({ page }) => {
  // A new page begins at this address, so it is the entry to which the last step back must lead.
  const before = 'about:blank'
  await page.goto('/')
  // The account would begin with an invitation.
  await page.evaluate(() => localStorage.setItem('hideTfaDialog', 'true'))
  await signIn(page, residents.ben)
  const skip = page.getByRole('button', { name: 'Skip', exact: true })
  await skip.click()
  const dialog = page.getByRole('dialog')
  await expect(dialog).toBeVisible()
  await page.goBack()
  await expect(dialog).toBeHidden()
  await skip.click()
  await page.getByRole('button', { name: 'Skip for now' }).click()

  const current = page.locator('[aria-current=page]')
  await page.getByRole('button', { name: 'Community, tab' }).click()
  await expect(current).toHaveAccessibleName(/^Community/)
  // The dashboard's own button lies behind, out of the keyboard's reach.
  await expect(page.getByLabel('Account Settings').first()).toBeHidden()
  const account = page.getByRole('button', { name: 'Account Settings' })
  // The key press leaves the focus on this button, which is where it must be again after the step
  // back.
  await account.press('Enter')
  await expect(current).toBeHidden()
  await page.goBack()
  await expect(current).toHaveAccessibleName(/^Community/)
  await expect(account).toBeFocused()
  await page.goBack()
  await expect(current).toHaveAccessibleName(/^Dashboard/)
  // Going back to the Dashboard must still be a step within the app; only the next one leaves it.
  expect(page.url()).not.toBe(before)
  await page.goBack()
  expect(page.url()).toBe(before)
})

test('whoever is led to another tab is told its name, not the button with which they last left it', async ({
  page,
}) => {
  await openSignedIn(page, residents.ben)
  // Community is opened and left again by keyboard, so that it has a last used button to which the
  // focus could wrongly return.
  for (const tab of [/^Community, tab/, /^Dashboard, tab/]) {
    await page.getByRole('button', { name: tab }).press('Enter')
    await expect(page.getByRole('button', { name: tab })).toHaveAttribute('aria-current', 'page')
  }
  await page.getByRole('button', { name: 'Rate', exact: true }).press('Enter')
  await page.getByRole('radio', { name: 'Great', exact: true }).press('Space')
  await page.getByRole('button', { name: 'Submit' }).press('Enter')
  await expect(page.getByRole('main', { name: 'Community' })).toBeFocused()
})

test('a screen that opens for the first time hides no other meanwhile, and gives the keyboard back', async ({
  page,
}) => {
  await page.addInitScript(neverRest)
  await openSignedIn(page, residents.ben)
  const edit = page.getByRole('button', { name: 'Edit Dashboard' })
  await expect(edit).toBeVisible()
  // The delay is added only after the dashboard is shown, so it slows the scripts of the next
  // screen and not the start. During that second the dashboard must not be hidden, or its button
  // would lose the focus.
  await page.route('**/_expo/static/js/**', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1000))
    await route.continue()
  })
  await edit.press('Enter')
  await expect(page.getByRole('heading', { name: 'Manage Dashboard' })).toBeVisible()
  await page.goBack()
  await expect(edit).toBeFocused()
})

test.describe(() => {
  test.use({ expectedErrors: [/status of 500/] })

  test('who waits for their home in vain can log out', async ({ page, platform }) => {
    platform.addFault({ on: 'GET /v3/units', status: 500 })
    await page.clock.install()
    await openSignedIn(page, residents.ben)
    await expect(page.getByRole('textbox')).toHaveCount(0)
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
    const logOut = page.getByRole('button', { name: 'Log Out' })
    await expect(logOut).toBeHidden()
    const failure = page.getByText(/We can't reach your home/)
    // Each round moves the clock by one second and then gives the page up to half a second of real
    // time. Small steps let real answers arrive between the timers, which one big jump would not.
    await expect(async () => {
      await page.clock.fastForward(1000)
      await expect(failure).toBeVisible({ timeout: 500 })
    }).toPass()
    // Covers what is left of the wait before the button to log out appears.
    await page.clock.fastForward(31_000)
    await logOut.click()
    await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible()
  })

  test('the lock waits ten seconds for the record of who has access, whose tab comes later', async ({
    page,
    platform,
  }) => {
    platform.addFault({ on: 'GET /v2/units/*/access', status: 500 })
    await page.clock.install()
    // Moves the clock on second by second until the given element is shown, however many rounds
    // that takes.
    const comes = (shown: Locator) =>
      expect(async () => {
        await page.clock.fastForward(1000)
        await expect(shown).toBeVisible({ timeout: 500 })
      }).toPass()
    await openSignedIn(page, residents.ben)
    await comes(card(page, 'Front Door').getByText('Locked', { exact: true }))
    const tab = page.getByRole('button', { name: 'Access, tab' })
    // The lock is already shown although the record of access still fails; only the tab that
    // depends on it is missing.
    await expect(tab).toHaveCount(0)
    // With the fault gone the tab has to appear without a reload.
    platform.clearFaults()
    await comes(tab)
  })
})

test('nothing cuts off the ring around what has the keyboard', async ({ page }) => {
  await openSignedIn(page, residents.ben)
  const hasRing = async (role: 'button' | 'menuitem', name: string | RegExp) => {
    // hasWholeRing is given only the page, so the element has to have the focus before it is
    // called.
    await page.getByRole(role, { name }).focus()
    return hasWholeRing(page)
  }
  expect(await hasRing('button', 'Play Good Night scene')).toBe(true)
  expect(await hasRing('button', /^Plumbing/)).toBe(true)
  await page.getByRole('button', { name: 'Living Room Menu' }).press('Enter')
  expect(await hasRing('menuitem', 'Manage Dashboard')).toBe(true)
})

test("the end of a long page can be brought above the phone's own bar", async ({ page }) => {
  const browser = await page.context().newCDPSession(page)
  // Imitates a bar 48 pixels high, before the app is loaded. Such a session exists only in
  // Chromium browsers.
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: 48 } })
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Edit Dashboard' }).click()
  const last = page.getByRole('button', { name: 'Add Amenities widget' })
  await last.hover()
  await page.mouse.wheel(0, 5000)
  // The distance from the button's lower edge to that of the window. In a window 800 high, a
  // button that ends at 740 gives 60, which clears the bar of 48.
  const getEnd = () => last.evaluate((button) => innerHeight - button.getBoundingClientRect().bottom)
  await expect.poll(getEnd).toBeGreaterThan(48)
})

/** The app loads its screens ahead when it has nothing else to do. */
function neverRest() {
  // Accepts the callback but never calls it. The function is sent to the page as text, so it can't
  // use anything from this module.
  window.requestIdleCallback = () => 0
}
