/*
 * Checks two banners that the app lays over its pages: one tells that away mode was ended by hand,
 * the other offers the WiFi of the community. Notifications and faults are set up before the
 * sign-in, so the banners are there on the first page. Both tests dismiss the banner and then
 * reload, to see that it stays away.
 */
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of 500/] })

/**
 * The defaults describe the case that the banner is about: a thermostat, with null for caused_by
 * when the change was made by hand.
 */
const endAwayMode = (platform: Platform, caused_by: string | null, device_type = 'thermostat') =>
  platform.addNotification({
    resident_id: residents.ben.id,
    unit_id: units.everything,
    event_type: 'away_mode_disabled',
    custom_data: { device_type, caused_by },
  })

test('who ended away mode by hand is told until it has been read', async ({ page, platform }) => {
  const banner = page.getByText('Away Mode has been overridden by manual changes to your thermostat')
  endAwayMode(platform, null)
  // This one names a person and the next concerns a lock. The locator tolerates a single match, so
  // the test fails if either of them brings up the same sentence again.
  endAwayMode(platform, 'Ana')
  endAwayMode(platform, null, 'lock')
  // The first attempt to mark the notification as read fails. The banner has to stay, because a
  // reload would bring it back anyway.
  platform.addFault({ on: 'PUT /v1/resident-notifications/mark-read', status: 500, times: 1 })
  await openSignedIn(page, residents.ben)
  await expect(banner).toBeVisible()
  await expectAccessible(page)
  await button(page, 'Dismiss').tap()
  await expect(page.getByText('An error occurred')).toBeVisible()
  await expect(banner).toBeVisible()
  await button(page, 'Dismiss').first().tap()
  await expect(banner).toBeHidden()
  await page.reload()
  await expect(page.getByRole('group', { name: 'Front Door' })).toBeVisible()
  // A banner that has not been drawn yet is hidden too. Waiting for a device and then another
  // second gives it the chance to come back wrongly.
  await page.waitForTimeout(1000)
  await expect(banner).toBeHidden()
})

test('the network of the community is offered on every page until the resident has answered', async ({
  page,
  platform,
}) => {
  const community_wifi = {
    ssid: 'Maple Court',
    resident_psk: 'maple',
    enrolled: false,
    enrollment_enabled: true,
    marketing_enabled: true,
    compound_psk_enabled: false,
  }
  // The fault has no count, so the changed unit is also what the page reads after the reload. The
  // offer then stays away because the answer was remembered, not because the platform stopped
  // offering.
  platform.addFault({
    on: 'GET /v3/units',
    change: { 'records.0.group.community_wifi_enabled': true, 'records.0.group.community_wifi': community_wifi },
  })
  // By their roles only those of the page in front are found.
  const offer = button(page, 'Set Up WiFi')
  await openSignedIn(page, residents.ben)
  await expect(offer).toBeVisible()
  await page.getByRole('button', { name: 'Access, tab' }).tap()
  await expect(offer).toBeVisible()
  await page.getByRole('button', { name: 'Smart Home, tab' }).tap()
  // The three tabs are pages of their own inside Smart Home, and the offer has to stand on each.
  for (const name of ['Devices', 'Automations', 'Hub']) {
    await page.getByRole('tab', { name }).tap()
    await expect(offer).toBeVisible()
  }
  await expectAccessible(page)
  await button(page, 'Dismiss').tap()
  await expect(offer).toBeHidden()
  await page.reload()
  await expect(page.getByRole('group', { name: 'Front Door' })).toBeVisible()
  await page.waitForTimeout(1000)
  await expect(offer).toBeHidden()
})
