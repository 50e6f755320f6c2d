import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { card, shownText } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

// The flows provoke a refused command, a refused socket and the loss of the network.
test.use({ expectedErrors: [/status of 500|WebSocket|ERR_INTERNET_DISCONNECTED|ERR_CONTENT_LENGTH/] })

const LOCK = 2001

const press = (page: Page, device: string, button: string) =>
  card(page, device).getByRole('button', { name: button, exact: true }).tap()
const expectState = (page: Page, device: string, state: string, timeout?: number) =>
  expect(card(page, device).getByText(state, { exact: true })).toBeVisible({ timeout })

/** Ben, who has one apartment and has never laid out its dashboard. */
async function openDashboard(page: Page) {
  await openSignedIn(page, residents.ben)
  await expectState(page, 'Front Door', 'Locked')
}

test('a new dashboard holds a place for its cards while the home is read, once', async ({ page, platform }) => {
  platform.refuseSockets({ refuse: true })
  platform.addFault({ on: 'GET /v2/units/*/scenes', delay: 1500 })
  await openSignedIn(page, residents.ben)
  await expect(page.getByLabel('Device is loading...')).toBeVisible()
  await expectState(page, 'Front Door', 'Locked')
  expect(platform.received({ on: 'GET /v3/units/*/devices' })).toHaveLength(1)
})

test('a unit without devices says so', async ({ page, platform }) => {
  for (const unit of platform.world.units) {
    unit.devices = []
    unit.access.forEach((access) => (access.resident.pin_codes = []))
  }
  const none = { broadcast_messages_enabled: false, service_requests_enabled: false }
  platform.setUnit({ id: units.everything, features: none })
  platform.addFault({ on: 'GET /v3/units', change: { 'records.0.group.rent_pay_enabled': false } })
  await openSignedIn(page, residents.ben)
  await expect(page.getByText('No Devices Found')).toBeVisible()
})

test('the lock stands on the dashboard by itself, and one tap turns it', async ({ page, platform }) => {
  await openDashboard(page)
  await press(page, 'Front Door', 'Unlock')
  await expectState(page, 'Front Door', 'Unlocking...')
  await expectState(page, 'Front Door', 'Unlocked')
  await press(page, 'Front Door', 'Lock')
  await expectState(page, 'Front Door', 'Locking...')
  await expectState(page, 'Front Door', 'Locked')
  const commands = platform.received({ on: 'PATCH /v2/devices/*' }).map(({ body }) => body)
  expect(commands).toEqual(['false', 'true'].map((state) => ({ attributes: [{ name: 'locked', state }] })))
})

test('an "Unlock" that is held up opens no door after the "Lock" that followed it', async ({ page, platform }) => {
  await openDashboard(page)
  platform.addFault({ on: 'PATCH /v2/devices/*', delay: 4000, times: 1 })
  await press(page, 'Front Door', 'Unlock')
  await page.waitForTimeout(1500)
  await press(page, 'Front Door', 'Lock')
  await expectState(page, 'Front Door', 'Locking...')
  await page.waitForTimeout(2000)
  await expectState(page, 'Front Door', 'Locking...')
  await expectState(page, 'Front Door', 'Locked')
  await page.waitForTimeout(2500)
  await expectState(page, 'Front Door', 'Locked')
})

test('who taps the lock and leaves the page at once has turned it', async ({ page }) => {
  await openDashboard(page)
  await press(page, 'Front Door', 'Unlock')
  await page.reload()
  await expectState(page, 'Front Door', 'Unlocked')
})

test('a door that is locked by hand shows within a second, without the socket after the next look', async ({
  page,
  platform,
}) => {
  const turn = (locked: string) =>
    platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: locked }] })
  await openDashboard(page)
  await expect.poll(() => platform.world.received.some(({ path }) => path.endsWith('websocket-token'))).toBe(true)
  await page.waitForTimeout(500)
  turn('false')
  await expectState(page, 'Front Door', 'Unlocked', 1000)

  platform.refuseSockets({ refuse: true })
  platform.dropSockets()
  turn('true')
  await expectState(page, 'Front Door', 'Locked', 12_000)
  await press(page, 'Front Door', 'Unlock')
  await expectState(page, 'Front Door', 'Unlocked', 6000)

  // Carried out, though the reply got lost: nothing has failed.
  platform.addFault({ on: 'PATCH /v2/devices/*', cutOff: true, times: 1 })
  await press(page, 'Front Door', 'Lock')
  await page.waitForTimeout(1500)
  await expectState(page, 'Front Door', 'Locking...', 100)
  await expectState(page, 'Front Door', 'Locked', 6000)
})

test('a home that can not be reached says so, and its lock comes when it can', async ({ page, platform }) => {
  platform.setHub({ unit_id: units.everything, online: false })
  platform.addFault({ on: 'GET /v3/units/*/devices', status: 500 })
  await openSignedIn(page, residents.ben)
  await expect(shownText(page, 'Your Hub is offline')).toBeVisible()
  await expect(page.getByText("We can't reach your home right now.")).toBeVisible()
  platform.setHub({ unit_id: units.everything, online: true })
  platform.clearFaults()
  await expectState(page, 'Front Door', 'Locked', 20_000)
  const failure = shownText(page, "We can't reach your home right now.")
  await expect(failure).toHaveCount(0)

  // The cards no longer say how the home is.
  await page.getByRole('button', { name: 'Smart Home, tab' }).click()
  await expect(page.getByRole('heading', { name: 'Smart Home' })).toBeVisible()
  platform.addFault({ on: 'GET /v3/units/*/devices', status: 500 })
  platform.refuseSockets({ refuse: true })
  platform.dropSockets()
  await expect(failure).toBeVisible({ timeout: 30_000 })
})

test.describe('malformed records', () => {
  // React tells of each part that it could not draw.
  test.use({ expectedErrors: [/React error #31|TypeError|invalid data/] })

  test('cost themselves, not their neighbours nor the lock', async ({ page, platform }) => {
    platform.addFault({ on: 'GET *scenes', change: { 'records.0.name': {} } })
    platform.addFault({ on: 'GET *service-requests', change: { 'records.0.objective_text': {} } })
    platform.addFault({ on: 'GET *broadcast-messages', change: { records: null } })
    await openDashboard(page)
    await expect(page.getByRole('button', { name: 'Movie Time' })).toBeVisible()
    await expect(page.getByText('The dishwasher leaves the glasses cloudy.')).toBeVisible()
    await expect(page.getByText('The kitchen faucet drips since this morning.')).toHaveCount(0)
    await expect(page.getByText('No Messages yet')).toHaveCount(0)
  })
})

test.describe('a lock that does not lock', () => {
  test('because it is silent, refuses or jams says so, and shows what the door is', async ({ page, platform }) => {
    await openDashboard(page)
    platform.setDevice({ id: LOCK, conduct: 'silent' })
    await press(page, 'Front Door', 'Unlock')
    await expectState(page, 'Front Door', 'Unlocking...')
    await expect(page.getByText('This is taking longer than expected.')).toBeVisible({ timeout: 12_000 })
    await expectState(page, 'Front Door', 'Locked')
    await page.getByRole('button', { name: 'Dismiss' }).click()

    platform.addFault({ on: 'PATCH /v2/devices/*', status: 500 })
    await press(page, 'Front Door', 'Unlock')
    await expect(page.getByText('Action failed. Please try again.')).toBeVisible()
    await expectState(page, 'Front Door', 'Locked')
    platform.clearFaults()

    platform.setDevice({ id: LOCK, conduct: 'jams' })
    await press(page, 'Front Door', 'Unlock')
    await expectState(page, 'Front Door', 'Jammed')
  })

  test('because its hub has gone offline says why', async ({ page, platform }) => {
    await openDashboard(page)
    platform.setHub({ unit_id: units.everything, online: false })
    await press(page, 'Front Door', 'Unlock')
    await expect(page.getByText('This is taking longer than expected.')).toBeVisible({ timeout: 12_000 })
    await expect(shownText(page, 'Your Hub is offline')).toBeVisible()
  })

  test('because it is offline offers help in place of commands', async ({ page, platform }) => {
    platform.setDevice({ id: LOCK, online: false })
    await openSignedIn(page, residents.ben)
    await expectState(page, 'Front Door', 'Offline')
    await expect(card(page, 'Front Door').getByRole('button', { name: /lock$/i })).toHaveCount(0)
    await press(page, 'Front Door', 'Use Offline')
    await expect(page.getByText('you can still use your existing PIN codes')).toBeVisible()
  })

  test('because the phone is offline says so, and is looked at again when the network is back', async ({
    page,
    context,
    platform,
  }) => {
    await openDashboard(page)
    await context.setOffline(true)
    await expect(shownText(page, "You're offline")).toBeVisible()
    await press(page, 'Front Door', 'Unlock')
    await expect(page.getByText('Not available while offline')).toBeVisible()
    // Nobody knows what the door is now.
    await expectState(page, 'Front Door', 'Loading')

    platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'false' }] })
    await context.setOffline(false)
    await expectState(page, 'Front Door', 'Unlocked')
  })
})

test('the keyboard goes on from a button that its own press takes away', async ({ page }) => {
  await openSignedIn(page, residents.ana)
  await page.getByRole('button', { name: 'Apartment 311' }).click()
  const button = (device: string, name: string) => card(page, device).getByRole('button', { name, exact: true })
  await button('Dining Room', 'Presets').press('Enter')
  await expect(button('Dining Room', '5%')).toBeFocused()
  await button('Dining Room', '25%').press('Enter')
  await expect(button('Dining Room', 'Close')).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(button('Dining Room', 'Presets')).toBeFocused()
  await button('Garage', 'Open').press('Enter')
  await expect(card(page, 'Garage')).toBeFocused()
})

test('every kind of device says what it is doing, then what it has done', async ({ page, platform }) => {
  await openSignedIn(page, residents.ana)
  await page.getByRole('button', { name: 'Apartment 311' }).click()
  for (const [device, button, meanwhile, after] of [
    ['Kitchen Lights', 'On', 'Turning on...', 'On'],
    ['Dining Room', 'Off', 'Turning off...', 'Off'],
    ['Bedroom Shade', 'Close', 'Closing...', 'Closed'],
    ['Garage', 'Open', 'Opening...', 'Open'],
    ['Main Valve', 'Close', 'Closing...', 'No Leak, Closed'],
  ] as const) {
    await press(page, device, button)
    await expectState(page, device, meanwhile)
    await expectState(page, device, after)
  }

  for (const [device, id, name, before, after] of [
    ['Stairs', 3112, 'motion_binary', 'No Activity', 'Motion Detected'],
    ['Laundry', 3113, 'leak', 'No Activity', 'Leak Detected'],
    ['Back Door', 3114, 'contact_broken', 'No Activity', 'Contact Broken'],
    ['Hall Siren', 3117, 'siren_active', 'No Activity', 'Siren On'],
  ] as const) {
    await card(page, device).scrollIntoViewIfNeeded()
    await expectState(page, device, before)
    platform.changeAtDevice({ id, attributes: [{ name, state: 'true' }] })
    await expectState(page, device, after)
  }
})
