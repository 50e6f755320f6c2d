/*
 * Drives the access tab in a browser, signed in as Ben, while the tests read and change the
 * platform's records directly. The tests open the tab, act on a guest, and then compare the page
 * with what the platform holds. Guests are picked by their position in the platform's list, so the
 * order of those records matters. Faults are added just before the tap whose request they are
 * meant for.
 */
import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button, shownText } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

// The flows provoke refused requests and the loss of the network.
test.use({ expectedErrors: [/status of [45]|ERR_INTERNET_DISCONNECTED|ERR_EMPTY_RESPONSE/] })

/**
 * Ends on the access tab. Records that the first view should already show are changed before this
 * call.
 */
async function open(page: Page) {
  await openSignedIn(page, residents.ben)
  await button(page, 'Access, tab').click()
}

/**
 * Hands on the platform's own record without copying it, so a test that writes to the result
 * changes what the platform answers. Throwing on a missing record spares the callers a check.
 */
const accessOf = ({ world }: Platform) => {
  const access = world.units.find(({ id }) => id === units.everything)?.access.get(residents.ben.id)
  if (!access) throw new Error('Ben has no access')
  return access
}

test('the tab tells of each guest whether a code works, and follows the lock', async ({ page, platform }) => {
  platform.setHub({ unit_id: units.everything, online: false })
  await open(page)
  // Each pattern spans a name and its state, so the right state beside another guest's name
  // doesn't count. For Priya either text will do, the start on Tuesday or the end at 12:30 PM.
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

  // This is the first device of the first code of the first guest, Lucia. If a step on the way is
  // missing, lock is undefined, nothing is changed, and the wait for Removing now fails.
  const [lock] = accessOf(platform).guests?.[0]?.access.pin_codes[0]?.devices ?? []
  if (lock) lock.status = 'pending_remove'
  // Nothing is tapped or reloaded before this, so the open list has to learn of the lock's new
  // status by itself. The long timeout leaves it time for that.
  await expect(button(page, /Lucia Morales.*Removing now/)).toBeVisible({ timeout: 15_000 })
  await expectAccessible(page)

  // The hub has been offline since before the tab was opened, which left the list readable but
  // keeps a new code from being created.
  await button(page, 'Create Guest Access Code').click()
  await expect(page.getByText('Not available while Hub offline')).toBeVisible()
})

test('a guest with several codes is revoked as a whole, and stays when the platform refuses', async ({
  page,
  platform,
}) => {
  const revoke = async () => {
    await button(page, 'Revoke Access').click()
    await button(page, 'Confirm').click()
  }
  await open(page)
  await button(page, /Nadia Petrova/).click()
  // The image's accessible name has the digits set apart by spaces, so the code 904163 is looked
  // for as '9 0 4 1 6 3'.
  await expect(page.getByRole('img', { name: '9 0 4 1 6 3' })).toBeVisible()
  await expect(page.getByText('This is a temporary guest code.')).toBeVisible()
  await expectAccessible(page)

  // Changed is the code that opens the door, which has no times, not the one that has ended.
  await button(page, 'Open Menu').click()
  await expect(page.getByRole('textbox', { name: 'First Name' })).toHaveValue('Nadia')
  await expect(page.getByText('When will this code be available to use?')).toBeHidden()
  await button(page, 'Navigate back').click()

  // The fault is spent on one request: the first attempt meets the 500, and the second, further
  // down, goes through.
  platform.addFault({ on: 'DELETE *codes/*', status: 500, times: 1 })
  await revoke()
  await expect(page.getByText('Error deleting access code')).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Permanent Access' })).toBeVisible()

  await revoke()
  await expect(button(page, 'Revoke Access')).toBeHidden({ timeout: 20_000 })
  await expect(page.getByText('Error deleting access code')).toBeHidden()
  // The row has to stay with Removing now before it goes. If only its absence were checked, a row
  // that vanished at once would pass too.
  await expect(button(page, /Nadia Petrova.*Removing now/)).toBeVisible()
  await expect(button(page, /Nadia Petrova/)).toBeHidden({ timeout: 20_000 })
})

test('the resident reads the own codes, and no expired or delivery code can be revoked', async ({ page, platform }) => {
  // Positions 1 and 4 are Tom and Omar; the gaps skip the guests between them.
  const [, tom, , , omar] = accessOf(platform).guests ?? []
  // Both records are changed before the tab opens, so that its first list has them. Should Tom be
  // missing, the change lands on a throwaway object and the search for Unsupported fails below.
  Object.assign(tom?.access.pin_codes[0] ?? {}, { activation_type: 'seasonal' })
  Object.assign(omar ?? {}, { last_name: 'Haddad de la Torre y Fernández de Villanueva de los Infantes' })
  await open(page)
  for (const [row, text] of [
    [/My Access/, '6 1 5 3 8 2'],
    [/Omar Haddad/, '5 5 2 8 7 1'],
    [/Delivery/, 'pound8 3 0 6'],
  ] as const) {
    await button(page, row).click()
    await expect(page.getByRole('img', { name: text })).toBeVisible()
    // A count of 0 is also true of a screen that hasn't been drawn yet, so this has to follow the
    // wait for the code's image.
    await expect(button(page, 'Revoke Access')).toHaveCount(0)
    // However long a name is, the header has room for it.
    await expect(page.getByRole('heading', { level: 1 }).last()).toBeInViewport({ ratio: 1 })
    // Playwright refuses a click that matches several buttons, so the last one in the document is
    // named.
    await page.getByRole('button', { name: 'Go back' }).last().click()
  }

  // There is no form for a kind of code that the app doesn't know.
  await button(page, /Tom Becker.*Unsupported/).click()
  await expect(page.getByRole('img', { name: '1 9 4 7 3 6' })).toBeVisible()
  await expect(button(page, 'Open Menu')).toHaveCount(0)
})

test('without network a guest is not revoked, and a late answer moves no other screen', async ({
  page,
  platform,
  context,
}) => {
  await open(page)
  await button(page, /Lucia Morales/).click()
  await context.setOffline(true)
  // The tap has to wait until the app has noticed the loss, because the refusal expected below
  // depends on it.
  await expect(shownText(page, "You're offline")).toBeVisible({ timeout: 15_000 })
  await button(page, 'Revoke Access').click()
  await expect(page.getByText('Not available while offline')).toBeVisible()
  await context.setOffline(false)
  await expect(shownText(page, "You're back online")).toBeVisible()

  // The delay holds the answer back while the taps after Confirm leave the guest and open My
  // Access.
  platform.addFault({ on: 'DELETE *', delay: 2000, times: 1 })
  await button(page, 'Revoke Access').click()
  await button(page, 'Confirm').click()
  await button(page, 'Cancel').click()
  await button(page, 'Go back').last().click()
  await button(page, /My Access/).click()
  await expect(page.getByRole('heading', { name: 'My Residence' })).toBeVisible()
  // The platform's list falls to 4 guests once Lucia is deleted. Only after that does the second
  // look at the heading mean something, as the first one can pass before the deletion is done.
  await expect.poll(() => accessOf(platform).guests?.length, { timeout: 15_000 }).toBe(4)
  await expect(page.getByRole('heading', { name: 'My Residence' })).toBeVisible()
})
