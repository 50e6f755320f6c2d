/*
 * Tests the account pages in a browser: the profile, the password, the switches, the colours and
 * logging out. The opening helpers build on each other: openAccount signs Ben in, openSettings
 * goes on from there, and openProfile and openPassword go on from the settings. Several tests then
 * make the platform refuse, delay or lose a request, and compare what the page says with what the
 * platform holds. A fault has to be added before the tap that sends its request.
 */
import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button } from './find'
import { expect, test } from './flow'
import { openSignedIn, signIn } from './signIn'

const { ben } = residents
/**
 * The same pattern adds a fault and counts the requests received, so both speak of the same calls.
 */
const PROFILE = 'PATCH /v2/users/*'
const PREFERENCES = 'PATCH /v2/communication-preferences'

const link = (page: Page, name: string | RegExp) => page.getByRole('link', { name })
const field = (page: Page, name: string) => page.getByRole('textbox', { name })
/**
 * Without exact, Playwright would also accept a longer name that merely contains this one.
 */
const toggle = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })

async function openAccount(page: Page) {
  // The account would begin with an invitation.
  await page.addInitScript(() => localStorage.setItem('hideTfaDialog', 'true'))
  // The script above runs at every later load, ahead of the page's own scripts. It therefore has
  // to be registered before this call, and it still holds after a reload or restart.
  await openSignedIn(page, ben)
  await button(page, 'Account Settings').click()
}

async function openSettings(page: Page) {
  await openAccount(page)
  await link(page, /Account Settings/).click()
}

async function openProfile(page: Page) {
  await openSettings(page)
  await link(page, /ben@example.com/).click()
  // Returns only once the form shows the saved name, so that no test types into fields that are
  // still waiting for their values.
  await expect(field(page, 'First Name')).toHaveValue('Ben')
}

async function openPassword(page: Page) {
  await openSettings(page)
  await link(page, 'Change Password').click()
  // The form focuses this field by itself, which also tells that it is ready for typing.
  await expect(field(page, 'Current Password')).toBeFocused()
}

async function changePassword(page: Page, current: string, next: string) {
  await field(page, 'Current Password').fill(current)
  // 'New Password' is also part of 'Confirm New Password'. Without exact both fields would match,
  // and Playwright would refuse to fill either.
  await page.getByRole('textbox', { name: 'New Password', exact: true }).fill(next)
  await field(page, 'Confirm New Password').fill(next)
  await button(page, 'Submit change password request').click()
}

/** The resident has been signed out, and comes back with the new value alone. */
async function expectOnly(page: Page, name: 'Email' | 'Password', value: string) {
  // Ben's old details are tried first and have to be refused. That the old value has stopped
  // working is half of what this function proves.
  await signIn(page, ben)
  await expect(page.getByText('Please make sure your email and password are correct.')).toBeVisible()
  await page.getByRole('dialog').getByRole('button').first().click()
  await expect(page.getByRole('dialog')).toBeHidden()
  // Only the changed field is filled again. The other one still holds what the refused attempt
  // typed, and the dialog has to be gone before the form can be used.
  await field(page, name).fill(value)
  await button(page, 'Sign In').click()
  await expect(button(page, 'Account Settings')).toBeVisible()
}

test("of the profile only what was changed is saved: another phone's changes stay", async ({ page, platform }) => {
  const onPlatform = platform.world.residents.find(({ id }) => id === ben.id)
  // Writes straight into the platform's record, so the open page isn't told of the change.
  const changeElsewhere = (fields: Record<string, string>) => Object.assign(onPlatform ?? {}, fields)
  await openSettings(page)
  // The number changes after the settings have opened. The form can show 512 555 0199 only if it
  // doesn't rely on older data.
  changeElsewhere({ mobile_phone: '+15125550199' })
  await link(page, /ben@example.com/).click()
  await expect(field(page, 'Mobile Phone')).toHaveValue('512 555 0199')
  // It can be read whole in large letters, too.
  await page.setViewportSize({ width: 277, height: 640 })
  // Text wider than its input makes scrollWidth exceed clientWidth, so 0 means that the whole
  // number fits, even in a window 277 wide.
  const getHidden = () => field(page, 'Mobile Phone').evaluate((input) => input.scrollWidth - input.clientWidth)
  await expect.poll(getHidden).toBe(0)
  await field(page, 'First Name').fill('Benjamin')
  // The open form still holds the old address and last name. A save that sent all its fields would
  // put them back, and the check of the platform's record below would fail.
  changeElsewhere({ email: 'whitaker@example.com', last_name: 'Moss' })
  await button(page, 'Save changes').click()
  await expect(link(page, /Benjamin Moss/)).toBeVisible()
  expect(onPlatform).toMatchObject({ first_name: 'Benjamin', last_name: 'Moss', email: 'whitaker@example.com' })
})

test('the menu leads to the version, where ten quick taps offer the debug menu', async ({ page }) => {
  await openAccount(page)
  await expect(page.getByText('Your Hub is online')).toBeVisible()
  await expectAccessible(page)
  await link(page, /Habitra Resident v/).click()
  const version = page.getByText(/^v4/)
  // Counts from 1 to 9, so these nine taps must not open the dialog. The check after them passes
  // at once when there is none, which keeps the tenth tap close behind.
  for (let tap = 1; tap < 10; tap++) await version.click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await version.click()
  await expectAccessible(page)
  await button(page, 'Enable').click()
  await expect(page.getByText('DEBUG MODE')).toBeVisible()
  await page.goBack()
  await expect(link(page, 'Debug Menu')).toBeVisible()
})

test('the account ends with the question whether to log out', async ({ page }) => {
  await openAccount(page)
  await button(page, 'Log Out').click()
  await button(page, 'Cancel').click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await button(page, 'Log Out').click()
  // The page behind has a Log Out button as well, so the search is limited to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Log Out' }).click()
  await expect(button(page, 'Sign In')).toBeVisible()
})

test('the keyboard opens the choice of the unit, and leaves it', async ({ page }) => {
  // openAccount would sign in Ben, but this test needs Ana, who has two apartments to choose from.
  // The invitation is therefore turned off here again.
  await page.addInitScript(() => localStorage.setItem('hideTfaDialog', 'true'))
  await openSignedIn(page, residents.ana)
  await button(page, 'Apartment 204').click()
  await button(page, 'Account Settings').click()
  const units = button(page, 'View all units')
  // From here on units is the button, not the imported list. press focuses it and sends Enter, so
  // the choice is opened without a mouse.
  await units.press('Enter')
  await expect(button(page, 'Apartment 204')).toHaveAttribute('aria-current', 'true')
  await expectAccessible(page)
  await page.keyboard.press('Escape')
  // Focus has to return to the button that opened the choice, or someone using the keyboard would
  // lose their place.
  await expect(units).toBeFocused()
})

test.describe(() => {
  // Counts for this block alone. It matches replies with a status from 400 to 499 and network
  // errors, but not a status of 500.
  test.use({ expectedErrors: [/status of 4\d\d|ERR_/] })

  test('a changed profile shows everywhere, and what fails keeps what was typed', async ({ page, platform }) => {
    await openProfile(page)
    await expectAccessible(page)
    await button(page, 'Go back').click()
    await link(page, /ben@example.com/).click()
    await field(page, 'First Name').fill('Benjamin')
    await field(page, 'Mobile Phone').fill('5125550142')
    // Two fields have been typed into and not saved, so going back has to ask first. No returns to
    // the form, with the focus on Mobile Phone, the field that was typed into last.
    await page.goBack()
    await expect(page.getByText("You haven't finished updating your profile changes.")).toBeVisible()
    await button(page, 'No').click()
    await expect(field(page, 'Mobile Phone')).toBeFocused()

    // The refusal is used up by the first save. The typed name has to survive it, because the next
    // save sends it without typing it again.
    platform.addFault({ on: PROFILE, times: 1, status: 422 })
    await button(page, 'Save changes').click()
    await expect(page.getByText('Could not update profile. Try again.')).toBeVisible()
    await expect(field(page, 'First Name')).toHaveValue('Benjamin')
    // The reply gets lost, the change doesn't.
    platform.addFault({ on: PROFILE, times: 1, cutOff: true })
    await button(page, 'Save changes').click()
    await expect(page.getByText('Profile updated successfully')).toBeVisible()
    await expect(link(page, /Benjamin Whitaker/)).toBeVisible()
    // One request was refused and one lost its reply. A third would mean that the app had sent the
    // change again instead of finding out that it had arrived.
    expect(platform.received({ on: PROFILE })).toHaveLength(2)
    // The ten typed digits, 5125550142, are stored with +1 in front.
    expect(platform.world.residents.find(({ id }) => id === ben.id)?.mobile_phone).toBe('+15125550142')

    // A save can still fail, so leaving before its reply is asked about. Back again, the form has what is on its way.
    await link(page, /ben@example.com/).click()
    await field(page, 'Last Name').fill('Moss')
    // The delay keeps the save unanswered while the test leaves the form and opens it again.
    platform.addFault({ on: PROFILE, times: 1, delay: 3000 })
    await button(page, 'Save changes').click()
    await page.goBack()
    await button(page, 'Yes').click()
    await link(page, /ben@example.com/).click()
    await expect(field(page, 'Last Name')).toHaveValue('Moss')
  })

  test('with a new e-mail address only that one signs in', async ({ page }) => {
    await openProfile(page)
    await field(page, 'Email').fill('whitaker@example.com')
    await button(page, 'Save changes').click()
    await expectOnly(page, 'Email', 'whitaker@example.com')
  })

  test('with a new password only that one signs in', async ({ page }) => {
    const password = 'Sun-flower1'
    await openPassword(page)
    await expectAccessible(page)
    // The current password is wrong in this first try. The form stays open after the refusal, and
    // the second try fills all three fields anew.
    await changePassword(page, 'moonflower', password)
    await expect(page.getByText('Current password is invalid')).toBeVisible()
    await changePassword(page, ben.password, password)
    await expectOnly(page, 'Password', password)
  })

  test('a new password whose reply got lost is not called a failure', async ({ page, platform }) => {
    await openPassword(page)
    platform.addFault({ on: PROFILE, times: 1, cutOff: true })
    await changePassword(page, ben.password, 'Sun-flower1')
    await expect(page.getByText("We couldn't tell whether your password was changed.")).toBeVisible()
    await expect(field(page, 'Confirm New Password')).toHaveValue('Sun-flower1')
    // A single request shows that the app didn't send the change a second time on its own.
    expect(platform.received({ on: PROFILE })).toHaveLength(1)
    // It has been changed: a second try is refused, which alone would read like a slip.
    await button(page, 'Submit change password request').click()
    await expect(page.getByText(/^Current password is invalid\s+We couldn't tell/)).toBeVisible()
    // Nobody is asked before typed passwords are left.
    await page.goBack()
    await expect(link(page, 'Change Password')).toBeVisible()
  })

  test('switches stay where the resident puts them, and go back when that fails', async ({ page, platform }) => {
    await openSettings(page)
    await expect(toggle(page, 'Hub Reboot')).toBeChecked()
    await expectAccessible(page)
    // Two replies come late and the third doesn't, so an older reply may arrive after a newer one.
    // None of them may turn another switch back.
    platform.addFault({ on: PREFERENCES, times: 2, delay: 300 })
    await toggle(page, 'Hub Reboot').click()
    await toggle(page, 'Security Alerts').click()
    await page.getByRole('radio', { name: 'Call my phone' }).click()
    // All three requests have to be in before the next fault is added. Otherwise the refusal could
    // hit one of them instead of the one for Guest Code Used.
    await expect.poll(() => platform.received({ on: PREFERENCES }).length).toBe(3)
    platform.addFault({ on: PREFERENCES, times: 1, status: 422 })
    await toggle(page, 'Guest Code Used').click()
    await expect(page.getByText('An error occurred')).toBeVisible()
    // The switch was on before the tap, so after the refusal it has to be on again.
    await expect(toggle(page, 'Guest Code Used')).toBeChecked()
    await toggle(page, 'Stay Signed In').click()
    await expect(toggle(page, 'Stay Signed In')).toBeChecked()

    await page.context().setOffline(true)
    // The tap below is refused with the expected text only when the app already knows that it is
    // offline.
    await expect(page.getByText("You're offline").last()).toBeAttached({ timeout: 15_000 })
    await toggle(page, 'Guest Code Used').click()
    await expect(page.getByText('Not available while offline')).toBeVisible()
    await expect(toggle(page, 'Guest Code Used')).toBeChecked()
    await page.context().setOffline(false)

    // A reload drops what the page remembered, so the checks below see what was really kept: two
    // switches off, Stay Signed In and the phone choice on.
    await page.reload()
    await button(page, 'Account Settings').click()
    await link(page, /Account Settings/).click()
    await expect(toggle(page, 'Stay Signed In')).toBeChecked()
    await expect(toggle(page, 'Hub Reboot')).not.toBeChecked()
    await expect(toggle(page, 'Security Alerts')).not.toBeChecked()
    await expect(page.getByRole('radio', { name: 'Call my phone' })).toBeChecked()
  })
})

test('light and dark change with a restart, which can be declined', async ({ page }) => {
  await openSettings(page)
  const dark = page.getByRole('radio', { name: 'Dark' })
  await dark.click()
  await button(page, 'Cancel').click()
  // Declining the restart also has to undo the choice, not just close the question.
  await expect(dark).not.toBeChecked()
  await dark.click()
  // The wait begins before the tap, because a load that finished before anyone waited for it would
  // be missed. It is awaited only after Restart has been tapped.
  const restarted = page.waitForEvent('load')
  await button(page, 'Restart').click()
  await restarted
  await button(page, 'Account Settings').click()
  await link(page, /Account Settings/).click()
  await expect(dark).toBeChecked()
  expect(await page.evaluate(() => document.documentElement.style.colorScheme)).toBe('dark')
})

test('a link that was followed is not followed again by the restart', async ({ page }) => {
  const tab = (name: string) => page.getByRole('button', { name: `${name}, tab` })
  await openAccount(page)
  await page.goto(`/?link=${encodeURIComponent('habitra://access')}`)
  await expect(tab('Access')).toHaveAttribute('aria-current', 'page')
  // Leaving Access makes the two outcomes differ: a link followed again would end there, while a
  // plain restart ends on Dashboard.
  await tab('Dashboard').click()
  await button(page, 'Account Settings').click()
  await link(page, /Account Settings/).click()
  await page.getByRole('radio', { name: 'Dark' }).click()
  const restarted = page.waitForEvent('load')
  await button(page, 'Restart').click()
  await restarted
  await expect(page.getByRole('group', { name: 'Service Requests' })).toBeVisible()
  await expect(tab('Dashboard')).toHaveAttribute('aria-current', 'page')
})

test('usage e-mails and Sabbath mode are set on pages of their own', async ({ page, platform }) => {
  await openSettings(page)
  await link(page, 'HVAC Monthly Usage').click()
  const emails = toggle(page, 'Receive Monthly Usage Emails')
  // The test reads the switch first and expects the opposite afterwards, so it works whichever way
  // the switch stood.
  const before = await emails.isChecked()
  await emails.click()
  await expect(emails).toBeChecked({ checked: !before })
  const getHeld = () =>
    platform.world.units.find(({ id }) => id === units.everything)?.features.energystar_email_enabled
  // The switch can turn before the platform has dealt with the request, so its record is polled
  // and not read once.
  await expect.poll(getHeld).toBe(!before)
  await expectAccessible(page)
  await button(page, 'Go back').click()

  await link(page, 'Additional Settings').click()
  await toggle(page, 'Sabbath Mode').click()
  // The way back is gone while Sabbath Mode is on, so the switch has to be turned off before the
  // page can be left.
  await expect(button(page, 'Go back')).toBeHidden()
  await toggle(page, 'Sabbath Mode').click()
  await button(page, 'Go back').click()
  await expect(link(page, 'Additional Settings')).toBeVisible()
})

test('from the notifications the settings open at their switches, and can be used before these are there', async ({
  page,
  platform,
}) => {
  // No times is given, so the fault isn't limited to one request. The delay of 8000 is longer than
  // the 4000 allowed for the heading, which therefore has to come into view before the preferences
  // do.
  platform.addFault({ on: 'GET /v2/communication-preferences', delay: 8000 })
  await openSignedIn(page, ben)
  await button(page, 'Notifications').click()
  await button(page, 'Settings button').click()
  await expect(page.getByRole('heading', { name: 'Push Notifications' })).toBeInViewport({ timeout: 4000 })
  // The progress bar proves that the preferences are still on their way when the choice below is
  // tapped.
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
  await page.getByRole('radio', { name: 'Call my phone' }).click()
  // The short timeout makes sure that the choice shows promptly and doesn't wait for the delayed
  // preferences.
  await expect(page.getByRole('radio', { name: 'Call my phone' })).toBeChecked({ timeout: 2000 })
})
