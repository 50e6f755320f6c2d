/*
 * Takes a smart home hub through a change of network, by Wi-Fi or by cable. openSetup leads to the
 * choice between the two, search starts a scan, and connect sends a password for the network
 * picked from the list. The platform's faults and setHub decide what the app learns about scan,
 * connection and hub, so the tests can hold a step open and check that it does not finish early.
 */
import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button, heading, shownText } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of 50\d|ERR_INTERNET_DISCONNECTED/] })

/**
 * Ends on the screen that offers WiFi and Ethernet. The flag is changed before signing in, so that
 * the app never reads the old value.
 */
async function openSetup(page: Page, { world }: Platform) {
  // Where the building sees to the hubs' network, residents can't.
  world.units.forEach(({ property }) => (property.flags.iot_wifi_enabled = false))
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Smart Home, tab' }).click()
  await page.getByRole('tab', { name: 'Hub' }).click()
  await button(page, 'Open Menu').click()
  await page.getByText('Change Network').click()
  await expect(heading(page, 'Connect to a network for the best Smart Home experience')).toBeVisible()
}

const search = async (page: Page) => {
  await button(page, 'WiFi').click()
  await expect(heading(page, 'Searching for Networks')).toBeVisible()
}

/**
 * Expects a network to be chosen already, and returns while the attempt is still running; whether
 * it succeeds is for the caller to check.
 */
async function connect(page: Page, password: string) {
  await page.getByRole('textbox', { name: 'Password' }).fill(password)
  await button(page, 'Confirm').click()
  await expect(heading(page, 'Connecting to Network...')).toBeVisible()
}

test('the hub moves to another Wi-Fi network, and a wrong password leads back to the list', async ({
  page,
  platform,
}) => {
  // The first request to start a scan is refused, so the button is clicked directly here; search
  // would wait for a heading that belongs to a scan under way.
  platform.addFault({ on: 'POST /v2/hubs/*/wifi-scan', status: 503, times: 1 })
  await openSetup(page, platform)
  await expectAccessible(page)
  await button(page, 'WiFi').click()
  await expect(page.getByText('Error searching for networks')).toBeVisible()
  // One network that can't be read costs neither the others nor the screen.
  platform.addFault({ on: 'GET /v2/hubs/*/wifi-scan/*', change: { 'networks.0': null } })
  await search(page)
  // A new search has to clear the message left by the failed one.
  await expect(page.getByText('Error searching for networks')).toBeHidden()
  await expect(heading(page, 'Select a Wi-Fi Network')).toBeVisible({ timeout: 15_000 })
  await expectAccessible(page)
  await button(page, 'Corner Cafe, medium signal').click()
  await expectAccessible(page)
  platform.addFault({ on: 'POST /v2/hubs/*/wifi-connect', status: 503, times: 1 })
  // Two different failures follow each other. The first request gets a 503 and can be tried again
  // with the same password; the second is accepted, but the hub then fails to connect with it,
  // which leads back to the list.
  await page.getByRole('textbox', { name: 'Password' }).fill('tea')
  await button(page, 'Confirm').click()
  await button(page, 'Try again').click()
  await expect(heading(page, 'Connecting to Network...')).toBeVisible()
  await expect(page.getByText('Error connecting to network')).toBeVisible({ timeout: 10_000 })
  await expect(heading(page, 'Select a Wi-Fi Network')).toBeVisible()

  await button(page, 'Corner Cafe, medium signal').click()
  await connect(page, 'espresso')
  await expect(page.getByText('Error connecting to network')).toBeHidden()
  // The heading has to sit inside a live region, so that a screen reader tells of the success
  // without the focus moving there.
  const told = page.locator('[aria-live]').filter({ has: heading(page, 'Connected to WiFi.') })
  await expect(told).toBeVisible({ timeout: 10_000 })
  await expect(page.getByText('Corner Cafe').last()).toBeVisible()
  await expectAccessible(page)
  await button(page, 'Done').click()
  await expect(page.getByRole('tab', { name: 'Hub' })).toBeVisible()
  // Done leaves the whole setup, not just its last screen.
  await expect(heading(page, 'Connected to WiFi.')).toBeHidden()
})

test('back leads out from every step, and a search without result says so', async ({ page, platform }) => {
  // Each reading of the scan reports that it has ended with nothing found.
  platform.addFault({ on: 'GET /v2/hubs/*/wifi-scan/*', change: { networks: [], running: false } })
  await openSetup(page, platform)
  await search(page)
  await expect(page.getByText('Error searching for networks')).toBeVisible({ timeout: 25_000 })
  await expect(heading(page, 'Select a Wi-Fi Network')).toBeVisible()
  // Back skips the finished search and goes from the list straight to the choice of connection;
  // one more step leaves the setup.
  await page.goBack()
  await expect(button(page, 'Ethernet')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Hub' })).toBeVisible()
  await expect(button(page, 'Ethernet')).toBeHidden()
})

test('the hub counts as connected by cable once it is online, and the wait says when the phone is offline', async ({
  page,
  context,
  platform,
}) => {
  await openSetup(page, platform)
  await button(page, 'Ethernet').click()
  await expect(heading(page, 'Connect Your Smart Home')).toBeVisible()
  await expectAccessible(page)
  const offline = shownText(page, "You're offline")
  await context.setOffline(true)
  await expect(offline).toBeVisible()
  await context.setOffline(false)
  await expect(offline).toBeHidden()
  platform.setHub({ unit_id: units.everything, connection: 'ethernet', online: false })
  // A hub that names the cable as its connection but is offline must not count as connected, so
  // the screen is given three seconds to get this wrong.
  await page.waitForTimeout(3000)
  await expect(heading(page, 'Connect Your Smart Home')).toBeVisible()
  platform.setHub({ unit_id: units.everything, online: true })
  await expect(heading(page, 'Connected to Ethernet.')).toBeVisible()
  // After success, back goes to the hub's tab and not to the waiting screen or the choice before
  // it.
  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Hub' })).toBeVisible()
  await expect(heading(page, 'Connected to Ethernet.')).toBeHidden()
})

test('the hub counts as connected by Wi-Fi once it is online there', async ({ page, platform }) => {
  // The attempt is reported as successful whatever the password, which leaves the hub's own state
  // as the thing still to wait for.
  platform.addFault({ on: 'GET /v2/hubs/*/wifi-connect/*', change: { status: 'successful' } })
  await openSetup(page, platform)
  // The hub goes offline after the setup has been opened and before the connection is tried.
  platform.setHub({ unit_id: units.everything, online: false })
  await search(page)
  await button(page, 'Corner Cafe, medium signal').click({ timeout: 15_000 })
  await connect(page, 'tea')
  // Success of the attempt alone is not enough: with the hub offline the screen has to keep
  // waiting through these four seconds.
  await page.waitForTimeout(4000)
  await expect(heading(page, 'Connecting to Network...')).toBeVisible()
  platform.setHub({ unit_id: units.everything, online: true })
  await expect(heading(page, 'Connected to WiFi.')).toBeVisible()
})
