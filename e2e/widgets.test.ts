import { residents, units, type Platform } from '../local-platform'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of 500/] })

const NEWS = 'GET /v2/units/*/broadcast-messages'
const lists = [NEWS, 'GET /v2/units/*/service-requests']

/** Ben's packages and reservations alone. */
function arrangeCommunity({ world }: Platform) {
  const home = world.units.find(({ id }) => id === units.everything)
  const widgets = ['packages', 'amenities'].map((type) => ({ category: 'community', type }))
  const dashboard = { primaryWidgets: [], scenes: [], widgets }
  home?.preferences.set(residents.ben.id, { version: 3, last_updated: new Date().toISOString(), dashboard })
  return home
}

test('news and requests stand on the dashboard, and unread ones are marked', async ({ page, platform }) => {
  platform.addNotification({
    resident_id: residents.ben.id,
    unit_id: units.everything,
    event_type: 'broadcast-message-create',
    custom_data: { broadcast_message_id: 'message-1' },
  })
  // One message is in Spanish alone.
  platform.addFault({ on: NEWS, change: { 'records.0.body.en': null } })
  await openSignedIn(page, residents.ben)
  const news = page.getByRole('button', { name: /^Rooftop garden|^Window cleaning/ })
  await expect(news).toHaveCount(2)
  await expect(news.nth(1).getByRole('img', { name: 'Unread' })).toBeVisible()
  await expect(news.nth(0).getByRole('img', { name: 'Unread' })).toBeHidden()

  const dashboard = page.getByRole('button', { name: 'Edit Dashboard' })
  for (const name of [/^Rooftop garden/, 'Plumbing • Faucet', 'Rate']) {
    await page.getByRole('button', { name }).tap()
    await expect(dashboard).toBeHidden()
    await page.goBack()
    await expect(dashboard).toBeVisible()
  }
})

test('a package is marked on the dashboard until it has been opened; a reservation opens from there, too', async ({
  page,
  platform,
}) => {
  arrangeCommunity(platform)
  await openSignedIn(page, residents.ben)
  const box = page.getByRole('button', { name: /^Handheld box/ })
  await expect(box).toHaveAccessibleName(/Unread.*Received.*Ready/i)
  await box.tap()
  await expect(page.getByText('Tracking Number')).toBeVisible()
  await page.goBack()
  await expect(box).toBeVisible()
  await expect(box).not.toHaveAccessibleName(/Unread/)

  await page.getByRole('button', { name: /^Rooftop Grill.*Submitted/ }).tap()
  await expect(page.getByRole('button', { name: 'Cancel Reservation' })).toBeVisible()
})

test('what is changed on another phone shows as soon as the dashboard comes to the front', async ({
  page,
  platform,
}) => {
  const home = arrangeCommunity(platform)
  await openSignedIn(page, residents.ben)
  const reservation = page.getByRole('button', { name: /^Rooftop Grill.*Submitted/ })
  await expect(reservation).toBeVisible()
  await page.clock.install()
  await page.getByRole('button', { name: 'Access, tab' }).tap()
  if (home) home.reservations = []
  await page.clock.fastForward(10_000)
  await page.getByRole('button', { name: 'Dashboard, tab' }).tap()
  await expect(reservation).toBeHidden()
  await expect(page.getByText('No Reservations yet')).toBeVisible()
})

test('only a list that has been read is empty, and a later failure leaves what is there', async ({
  page,
  platform,
}) => {
  const home = platform.world.units.find(({ id }) => id === units.everything)
  if (home) home.serviceRequests = []
  for (const on of lists) platform.addFault({ on, status: 500 })
  await openSignedIn(page, residents.ben)
  const retry = page.getByRole('button', { name: 'Try again' })
  await expect(retry).toHaveCount(2, { timeout: 30_000 })
  await expect(page.getByText(/^No .* yet$/)).toHaveCount(0)

  platform.clearFaults()
  await retry.first().tap()
  await retry.first().tap()
  await expect(page.getByText('No Service Requests yet')).toBeVisible()
  const news = page.getByText('Rooftop garden opens on Saturday')
  await expect(news).toBeVisible()

  for (const on of lists) platform.addFault({ on, status: 500 })
  platform.addNotification({
    resident_id: residents.ben.id,
    unit_id: units.everything,
    event_type: 'broadcast-message-create',
    custom_data: { broadcast_message_id: 'message-3' },
  })
  await expect.poll(() => platform.received({ on: NEWS }).length, { timeout: 30_000 }).toBeGreaterThan(5)
  await expect(news).toBeVisible()
})
