/*
 * Drives home security from the dashboard widget through setup, arming, alarm and disarming,
 * against a local platform whose state the tests change directly. secure puts the system into a
 * known state and reduces the dashboard to its widget, openDoor sets off the alarm or repeats the
 * device event, and sent lists the updates that reached the platform. Faults are added just before
 * the step they should hit, since one with a count of 1 is used up by the next matching request.
 */
import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button } from './find'
import { expect, test } from './flow'
import { openedPackage, openNotification } from './openNotification'
import { openSignedIn } from './signIn'

test.use({
  expectedErrors: [/status of (404|429|500)|ERR_INTERNET_DISCONNECTED|ERR_INCOMPLETE_CHUNKED|ERR_CONTENT_LENGTH/],
})

const UPDATE = 'PATCH *security-system'
const widget = (page: Page) => page.getByRole('group', { name: 'Home Security' })
const sent = (platform: Platform) => platform.received({ on: UPDATE }).map(({ body }) => body)
const openDoor = (platform: Platform) =>
  platform.changeAtDevice({ id: 2006, attributes: [{ name: 'contact_broken', state: 'true' }] })

/**
 * Passing undefined gives a home where security was never set up. Preferences are stored for one
 * resident, so the tests have to sign in as that one to see the widget.
 */
function secure(platform: Platform, security: { status: 'armed' | 'disarmed'; enabled: true } | undefined) {
  const home = platform.world.units.find(({ id }) => id === units.everything)
  Object.assign(home ?? {}, { security })
  home?.preferences.set(residents.ben.id, {
    version: 3,
    last_updated: new Date().toISOString(),
    dashboard: {
      primaryWidgets: [],
      scenes: [],
      widgets: [{ category: 'smart_home_devices', type: 'home_security' }],
    },
  })
}

test('a resident sets up home security, arms it, and ends the alarm that a door sets off', async ({
  page,
  platform,
}) => {
  // The state has to be in place before signing in, because the first look at the dashboard
  // already depends on it.
  secure(platform, undefined)
  await openSignedIn(page, residents.ben)
  await expect(widget(page)).toContainText('Set up Home Security')
  await expectAccessible(page)
  await button(page, 'Tap to Enable Security').click()
  const enable = page.getByRole('switch', { name: 'Enable System' })
  platform.addFault({ on: UPDATE, status: 500, times: 1 })
  await enable.press('Space')
  await expect(page.getByText('Error saving your selection')).toBeVisible()
  // The refused update must not leave the switch on; the second press then sends the same update
  // again.
  await expect(enable).not.toBeChecked()
  await enable.press('Space')
  await expect(enable).toBeChecked()
  await expect(page.getByText('Error saving your selection')).toBeHidden()
  await expectAccessible(page)
  await button(page, 'Go back').click()

  await expect(widget(page)).toContainText('Disarmed')
  platform.addFault({ on: UPDATE, delay: 500, times: 1 })
  // The reply takes half a second, so the second click lands while the first update is still under
  // way.
  await button(page, 'Tap to Arm').dblclick()
  await expect(widget(page)).toContainText('Armed')
  await expect(button(page, 'Tap to Disarm')).toBeFocused()
  // Two updates come from enabling, the refused one and its repetition. The double click adds a
  // single one for arming.
  expect(sent(platform)).toEqual([{ enabled: true }, { enabled: true }, { status: 'armed' }])

  openDoor(platform)
  await expect(page.getByText(/^Your Balcony Door was opened on .* at \d/)).toBeVisible()
  await expectAccessible(page)
  // Going back must not get rid of the alarm: its buttons are used right afterwards.
  await page.goBack()
  platform.addFault({ on: UPDATE, status: 500, times: 1 })
  await button(page, 'Disarm button').press('Enter')
  await expect(page.getByText('There was an error disarming the system.')).toBeVisible()
  await expect(page.getByText('Security Alert!')).toBeVisible()

  // Done, though the reply got lost.
  platform.addFault({ on: UPDATE, cutOff: true, times: 1 })
  // The platform has carried out the update but the app sees a failure, so it has to find out the
  // real state instead of showing the error again.
  await button(page, 'Disarm button').press('Enter')
  await expect(page.getByText('Your home security system is disarmed.')).toBeVisible()
  await expect(button(page, 'Arm button')).toBeFocused()
  await expect(page.getByText('There was an error')).toBeHidden()
  await expectAccessible(page)
  // The test has not closed the door since the alarm, so arming from this screen is refused, and
  // closing the explanation returns the focus to the button.
  await button(page, 'Arm button').press('Enter')
  await expect(page.getByRole('heading', { name: "Can't Arm Your Home" })).toBeVisible()
  await button(page, 'Ok').press('Enter')
  await expect(button(page, 'Arm button')).toBeFocused()
  await button(page, 'Go back').press('Enter')
  await expect(widget(page)).toContainText('Disarmed')
  await button(page, 'Tap to Arm').press('Enter')
  await expect(widget(page)).toContainText('Armed')
})

test('an alarm can be left only without a network, comes back with it, and can be ignored', async ({
  page,
  platform,
  context,
}) => {
  secure(platform, { status: 'armed', enabled: true })
  await openSignedIn(page, residents.ben)
  await expect(widget(page)).toContainText('Armed') // Its code can't come without a network.
  openDoor(platform)
  await expect(page.getByText('Security Alert!')).toBeVisible()
  await expect(button(page, 'Go back')).toHaveCount(0)

  await context.setOffline(true)
  await expect(button(page, 'Go back')).toBeVisible()
  // Disarming needs the network, so this attempt ends in a message and the alarm stays triggered.
  await button(page, 'Disarm button').click()
  await expect(page.getByText('Not available while offline')).toBeVisible()
  await button(page, 'Go back').click()
  await expect(widget(page)).toContainText('Triggered')
  await context.setOffline(false)

  await button(page, 'IGNORE ALERT').click()
  await expect(page.getByText('A contact sensor is open.')).toBeVisible()
  // Cancelling leaves the alarm as it was, which is why the same button can be used again.
  await button(page, 'Cancel').click()
  await button(page, 'IGNORE ALERT').click()
  await button(page, 'Confirm').click()
  await expect(page.getByText('Your home security system is armed.')).toBeVisible()
  await expectAccessible(page)
  await page.goBack()
  await expect(widget(page)).toContainText('Armed')
  // Neither the attempt made offline nor ignoring the alarm may send an update, not even later
  // when the network is back.
  expect(sent(platform)).toEqual([])
})

test('the keyboard stays at an alarm that ends under its warning', async ({ page, platform }) => {
  secure(platform, { status: 'armed', enabled: true })
  openDoor(platform)
  await openSignedIn(page, residents.ben)
  await button(page, 'IGNORE ALERT').press('Enter')
  await expect(page.getByRole('dialog')).toBeVisible()
  // The system is disarmed before the second door event, so that event meets a home without an
  // alarm. The dialog then loses its reason to exist, and the focus must move to a button that
  // remains.
  secure(platform, { status: 'disarmed', enabled: true })
  openDoor(platform)
  await expect(button(page, 'Arm button')).toBeFocused()
})

test('an alarm comes to the front again whenever a device changes, and is closed once', async ({ page, platform }) => {
  secure(platform, { status: 'armed', enabled: true })
  openDoor(platform)
  await openSignedIn(page, residents.ben)
  await expect(page.getByText('Security Alert!')).toBeVisible()
  await openNotification(page, units.everything)
  // The notification has covered the alarm by now; another device event has to bring it back on
  // top.
  openDoor(platform)
  await expect(page.getByText('Security Alert!')).toBeVisible()
  await button(page, 'Disarm button').press('Enter')
  await button(page, 'Go back').press('Enter')
  // One step back uncovers the package and the next one the dashboard. A second copy of the alarm
  // would turn up in between.
  await expect(openedPackage(page)).toBeVisible()
  await button(page, 'Back').press('Enter')
  await expect(widget(page)).toContainText('Disarmed')
})

test('while the system cannot be read its widget says so, and its settings still tell that it is on', async ({
  page,
  platform,
}) => {
  secure(platform, { status: 'armed', enabled: true })
  // Without a count the fault lasts for the whole test, so no retry can succeed in reading the
  // system.
  platform.addFault({ on: 'GET *security-system', status: 429 })
  await openSignedIn(page, residents.ben)
  await expect(widget(page)).toContainText('An error occurred')
  await widget(page).getByRole('button', { name: 'Menu' }).press('Enter')
  await page.getByRole('menuitem', { name: 'Settings' }).press('Enter')
  await expect(page.getByRole('switch', { name: 'Enable System' })).toBeChecked()
})
