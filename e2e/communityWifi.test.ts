/*
 * Takes a resident through the WiFi of the community: signing up, copying the password and
 * changing it, then the same without network. All requests go to one address, and their bodies
 * tell a sign-up from a new password. The tests therefore check the recorded bodies or their
 * number, to be sure that nothing was sent twice or while offline. Refused and lost replies are
 * set up just before the step they are meant for.
 */
import type { Page } from '@playwright/test'
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button, field } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

const WIFI = 'PATCH /v1/managed-wifi'

// The pattern 50\d covers both the 503 of the sign-up and the 500 of the password. The permissions
// let the page write to the clipboard and the test read it back.
test.use({ expectedErrors: [/status of 50\d|ERR_/], permissions: ['clipboard-read', 'clipboard-write'] })

async function signIn(page: Page) {
  // An init script runs before the page's own code, so the flag is already in place when the app
  // starts.
  await page.addInitScript(() => localStorage.setItem('hideTfaDialog', 'true'))
  await openSignedIn(page, residents.ben)
}

async function openWifi(page: Page) {
  await signIn(page)
  await button(page, 'Account Settings').click()
  await page.getByRole('link', { name: 'Community Wifi' }).click()
}

test('a resident signs up once, copies the password, and sees the new one after changing it', async ({
  page,
  platform,
}) => {
  const requests = () => platform.received({ on: WIFI }).map(({ body }) => body)
  // Makes the homes that have such a network advertise it, which is what brings up Set Up WiFi
  // after the sign-in.
  platform.world.units.forEach(({ communityWifi }) => communityWifi && (communityWifi.marketing_enabled = true))
  platform.addFault({ on: WIFI, status: 503, times: 1 })
  await signIn(page)
  await button(page, 'Set Up WiFi').click()
  await expect(page.getByText('$45.00 per month')).toBeVisible()
  await expectAccessible(page)
  await button(page, 'Get Started').click()
  await expect(page.getByText("You weren't signed up. Please try again.")).toBeVisible()

  await page.goBack()
  await page.getByRole('link', { name: 'Community Wifi' }).click()

  // The reply gets lost, not the sign-up.
  platform.addFault({ on: WIFI, cutOff: true, delay: 4000, times: 1 })
  await button(page, 'Get Started').click()
  await expect(button(page, 'Get Started')).toBeDisabled()
  // Whoever leaves meanwhile can't sign up a second time.
  await page.goBack()
  await page.getByRole('link', { name: 'Community Wifi' }).click()
  await expect(button(page, 'Get Started')).toBeDisabled()
  // The sign-up went through although its reply was lost, so the page has to show the network and
  // no failure.
  await expect(page.getByText('Juniper Court Residents')).toBeVisible()
  await expect(page.getByText("You weren't signed up. Please try again.")).toBeHidden()
  // One refused and one whose reply was lost. A third entry would mean that leaving and coming
  // back had signed the resident up again.
  expect(requests()).toEqual([{ enroll_wifi: true }, { enroll_wifi: true }])
  await expectAccessible(page)
  await button(page, 'Copy Password').click()
  await expect(page.getByText('Copied To clipboard')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('Morning-Coffee-7K4T9')

  await button(page, 'Edit your Network Password').press('Enter')
  await expect(page.getByLabel('Must be 10 or more characters, not met')).toBeVisible()
  // With empty fields no rule is met. The text filled in next has 13 characters and the two
  // capitals E and T, and the button still waits until both fields agree.
  await expect(button(page, 'Save Password')).toBeDisabled()
  await field(page, 'New Password').fill('Evening Tea 8')
  await expect(page.getByLabel('Must contain 2 upper case letters, met')).toBeVisible()
  await field(page, 'Confirm Password').fill('Evening Tea')
  await expect(page.getByText('Passwords must match')).toBeVisible()
  await expect(button(page, 'Save Password')).toBeDisabled()
  await field(page, 'Confirm Password').fill('Evening Tea 8')
  await expectAccessible(page)
  // The failed save closes the dialog and leaves the old password on the page, since that is the
  // one still in force.
  platform.addFault({ on: WIFI, status: 500, times: 1 })
  await button(page, 'Save Password').click()
  await expect(page.getByText('Password was not saved')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page.getByText('Morning-Coffee-7K4T9')).toBeVisible()

  await button(page, 'Edit your Network Password').click()
  // What was typed is kept after the failure, so the resident can save again without entering it
  // twice.
  await expect(field(page, 'New Password')).toHaveValue('Evening Tea 8')
  await button(page, 'Save Password').click()
  await expect(page.getByText(/^New Password saved/)).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
  // The password to be used is longer than the typed one: the platform adds four characters at its
  // end.
  await expect(page.getByText('Evening Tea 8K4T9')).toBeVisible()
  // Skips the two sign-ups. The failed and the successful save sent the same body, without the
  // added characters.
  expect(requests().slice(2)).toEqual(Array(2).fill({ pre_shared_key: 'Evening Tea 8', password: '' }))

  // Back on the earlier page, the advertisement remains but no longer offers a sign-up. Opening
  // the WiFi page anew must show the changed password.
  await page.goBack()
  await expect(page.getByText('Your Community Has WiFi!')).toBeVisible()
  await expect(button(page, 'Get Started')).toBeHidden()
  await page.goBack()
  await page.getByRole('link', { name: 'Community Wifi' }).click()
  await expect(page.getByText('Evening Tea 8K4T9')).toBeVisible()
})

test('without network, signing up and changing the password say why nothing happens', async ({
  page,
  context,
  platform,
}) => {
  // Stands on the screens below.
  const offline = page.getByText("We can't reach the internet right now.")
  // Without the platform's part the password consists of the resident's part alone, which the
  // exact match below checks.
  platform.world.units.forEach(({ communityWifi }) => Object.assign(communityWifi ?? {}, { platform_psk: null }))
  await openWifi(page)
  await expect(button(page, 'Get Started')).toBeVisible()
  await context.setOffline(true)
  // The tap has to wait until the app has noticed the loss, or it would still try to send. The
  // same holds for the return of the network further down.
  await expect(offline.first()).toBeAttached({ timeout: 10_000 })
  await button(page, 'Get Started').click()
  await expect(page.getByText('Not available while offline')).toBeVisible()
  await context.setOffline(false)
  await expect(offline).toHaveCount(0, { timeout: 10_000 })
  await button(page, 'Get Started').click()
  await expect(page.getByText('Juniper Court Residents')).toBeVisible()
  await expect(page.getByText('Morning-Coffee-7', { exact: true })).toBeVisible()
  await context.setOffline(true)
  await expect(offline.first()).toBeAttached({ timeout: 10_000 })
  await button(page, 'Edit your Network Password').click()
  await expect(page.getByText('You must be connected to WiFi to edit password')).toBeVisible()
  // The sign-up made while online. Neither the tap on Get Started without network nor the attempt
  // to edit the password reached the platform.
  expect(platform.received({ on: WIFI })).toHaveLength(1)
})
