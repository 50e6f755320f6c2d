import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

// The flows provoke refused requests and the loss of the network.
test.use({ expectedErrors: [/status of [45]|ERR_INTERNET_DISCONNECTED|ERR_EMPTY_RESPONSE/] })

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

async function open(page: Page) {
  await openSignedIn(page, residents.ben)
  await button(page, 'Access, tab').click()
}

const accessOf = ({ world }: Platform) => {
  const access = world.units.find(({ id }) => id === units.everything)?.access.get(residents.ben.id)
  if (!access) throw new Error('Ben has no access')
  return access
}

test('the tab tells of each guest whether a code works, and follows the lock', async ({ page, platform }) => {
  platform.setHub({ unit_id: units.everything, online: false })
  await open(page)
  const rows = [
    /My Access/,
    /Lucia Morales.*Available Until: Access is revoked/,
    /Tom Becker.*Available Until: .* at /,
    /Priya Shah.*Available (On: Tue 9:00 AM|Until: 12:30 PM)/,
    // Her first code has ended, another still opens the door.
    /Nadia Petrova.*Available Until: Access is revoked/,
    /Omar Haddad.*Expired On: /,
    /Delivery.*Available Until: /,
  ]
  for (const name of rows) await expect(button(page, name)).toBeVisible()
  await expectAccessible(page)

  const [lock] = accessOf(platform).guests?.[0]?.access.pin_codes[0]?.devices ?? []
  if (lock) lock.status = 'pending_remove'
  await expect(button(page, /Lucia Morales.*Removing now/)).toBeVisible({ timeout: 15_000 })

  await button(page, 'Create Guest Access Code').click()
  await expect(page.getByText('Not available while Hub offline')).toBeVisible()
})
