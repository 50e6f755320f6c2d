/*
 * Raises notifications about a package, as a phone would, and checks that the package's screen
 * opens in the right unit whatever the resident is doing: in another unit, with a menu open,
 * signed out or without a network. The helper open hands the data to the page, and expectOpened
 * checks the screen, steps back once and recognises the unit below by its number of tabs.
 */
import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { button, shownText } from './find'
import { expect, test } from './flow'
import { openedPackage } from './openNotification'
import { openSignedIn, signIn } from './signIn'

/**
 * A name given as text matches in part, so this also finds "Dashboard, tab, 1 of 5".
 */
const dashboard = (page: Page) => page.getByRole('button', { name: 'Dashboard, tab' })

/** Phones deliver every value as text. */
const aboutPackage = (unitId: number, id = '1') => ({
  unit_id: String(unitId),
  resident_notification_id: id,
  event_type: 'packages-status-update',
  package_id: '7002',
})
/**
 * Does nothing if the page has not set up raise yet, so the tests wait for something visible
 * first.
 */
const open = (page: Page, unitId: number) =>
  page.evaluate((data) => window.phone?.raise?.('push.notification', data), aboutPackage(unitId))

/** Its screen lies over the dashboard of its unit, once. */
async function expectOpened(page: Page, tabs: number) {
  await expect(openedPackage(page)).toBeVisible()
  await button(page, 'Back').click()
  // The number of tabs tells the units apart: Ana has five in one and two in the other. It depends
  // on the resident too, as David has four where she has five.
  await expect(dashboard(page)).toHaveAccessibleName(`Dashboard, tab, 1 of ${tabs}`)
  // One step back must be enough. Had the screen been opened twice, a second copy would still be
  // there.
  await expect(openedPackage(page)).toHaveCount(0)
}

test('a notification opens its screen in this unit, in another one, and at the start', async ({ page }) => {
  await openSignedIn(page, residents.ana)
  await button(page, 'Apartment 204').click()
  await expect(dashboard(page)).toBeVisible()
  await open(page, units.everything)
  await expectOpened(page, 5)
  await open(page, units.plain)
  await expectOpened(page, 2)
  // Also in one that is known by now, over a screen that belongs to the unit left.
  await button(page, 'Notifications').click()
  // Makes sure that the inbox covers the dashboard before the unit changes beneath it.
  await expect(dashboard(page)).toHaveCount(0)
  await open(page, units.everything)
  await expectOpened(page, 5)

  // The script runs at the next load, so the reload plays a start of the app by a tap on a
  // notification. It has the id 2 because those before had 1.
  await page.addInitScript(
    (launchNotification) => {
      window.phone = { answers: { launchNotification } }
    },
    aboutPackage(units.everything, '2'),
  )
  await page.reload()
  await expectOpened(page, 5)
  // A phone may name it at the next start, too.
  await page.reload()
  // The dashboard is awaited first: on a page still loading, the absence of the package would
  // prove nothing. The script ran again at this reload and named the same notification.
  await expect(dashboard(page)).toBeVisible()
  await expect(openedPackage(page)).toHaveCount(0)
})

test('a notification stands above the menu that the resident had left open', async ({ page }) => {
  await openSignedIn(page, residents.ben)
  await button(page, 'Open Menu').first().click()
  const menu = page.getByRole('dialog')
  await expect(menu).toBeVisible()
  await open(page, units.everything)
  await button(page, 'Back').click()
  await expect(openedPackage(page)).toHaveCount(0)
  // Back closed the notification alone and left the menu beneath it open.
  await expect(menu).toBeVisible()
})

test('a notification that is opened while nobody is signed in waits for the resident, and for new terms', async ({
  page,
}) => {
  await page.addInitScript(() => localStorage.setItem('onboarded', 'true'))
  await page.goto('/')
  await expect(button(page, 'Sign In')).toBeVisible()
  // Nobody is signed in, so the app has to keep this through signing in, "Continue" and the
  // agreement to the terms.
  await open(page, units.everything)
  await signIn(page, residents.david)
  await button(page, 'Continue').click()
  await button(page, 'Agree').click()
  await expectOpened(page, 4)
})

test.describe('without a network', () => {
  test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED/] })

  test('a notification says why nothing opens, and one for another unit opens later', async ({ page, context }) => {
    await openSignedIn(page, residents.ana)
    await button(page, 'Apartment 204').click()
    await expect(dashboard(page)).toBeVisible()
    await context.setOffline(true)
    await expect(shownText(page, "You're offline")).toBeVisible()
    await open(page, units.everything)
    await expect(page.getByText('Not available while offline')).toBeVisible()
    // In the unit being shown, the notification is turned down with a reason and nothing opens.
    await expect(openedPackage(page)).toHaveCount(0)

    await open(page, units.plain)
    // For another unit the app leaves the dashboard right away, though it cannot load that unit
    // yet. The screen follows once the network is back, without a second tap.
    await expect(dashboard(page)).toHaveCount(0)
    await context.setOffline(false)
    await expectOpened(page, 2)
  })
})
