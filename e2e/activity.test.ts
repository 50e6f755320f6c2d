/*
 * Drives the Activity tab in a browser as one signed-in resident, against a platform that the test
 * itself can change. The first test causes events at a lock and expects them newest first, then
 * hides that device by the filter. The second looks at the Community part while one of its sources
 * answers with an error.
 */
import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of 500/] })

async function openActivity(page: Page) {
  await openSignedIn(page, residents.ben)
  await button(page, /^Activity, tab/).click()
}

test('a door that was just locked stands on top, and the filters choose among the devices', async ({
  page,
  platform,
}) => {
  await openActivity(page)
  await expect(page.getByText('Front Door was unlocked')).toBeVisible()
  const lock = platform.world.units.find(({ id }) => id === units.everything)?.devices[0]
  // Unlocking comes first, so that locking is a real change and the newest event. The list should
  // then begin with "was locked", followed by "was unlocked".
  platform.changeAtDevice({ id: lock?.id ?? 0, attributes: [{ name: 'locked', state: 'false' }] })
  platform.changeAtDevice({ id: lock?.id ?? 0, attributes: [{ name: 'locked', state: 'true' }] })
  await button(page, 'Dashboard, tab').click()
  await button(page, /^Activity, tab/).click()
  const rows = page.getByText(/^.* was /)
  await expect(rows.first()).toHaveText('Front Door was locked')
  await expect(rows.nth(1)).toHaveText('Front Door was unlocked')
  await expectAccessible(page)

  await button(page, 'Filter').click()
  await page.getByRole('checkbox', { name: 'Front Door' }).click()
  await expectAccessible(page)
  await button(page, /back/).click()
  await expect(page.getByText("You haven't finished changing your Activity Feed Filters")).toBeVisible()
  // Declining to leave must keep the unticked box, because the next press saves it.
  await button(page, 'No').click()
  await button(page, 'Save changes').click()
  await expect(page.getByText('Living Room was set to cool to 74°F')).toBeVisible()
  await expect(page.getByText(/Front Door was/)).toHaveCount(0)
  await button(page, 'Filter').click()
  await expect(page.getByRole('checkbox', { name: 'Front Door' })).not.toBeChecked()
  // Names match by substring unless `exact` is set, so another box containing "Living Room" would
  // make this ambiguous.
  await expect(page.getByRole('checkbox', { name: 'Living Room', exact: true })).toBeChecked()
})

test('each event of the community opens what it tells of, and a failed source costs its own rows only', async ({
  page,
  platform,
}) => {
  // Set before signing in, so the first reading of this source already fails.
  platform.addFault({ on: 'GET /v2/units/*/service-requests/activity', status: 500, times: 1 })
  await openActivity(page)
  await page.getByRole('tab', { name: 'Community' }).click()
  await expect(button(page, 'Filter')).toHaveCount(0)
  await expect(button(page, /Packages.*We received a Handheld box for you/)).toBeVisible()
  await button(page, /Broadcast.*Window cleaning/).click()
  await expect(page.getByRole('heading', { name: 'Window cleaning next week' })).toBeVisible()
})
