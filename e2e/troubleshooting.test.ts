/*
 * Drives the troubleshooting of smart home devices from the resident's side, with the local
 * platform behind the app. The tests enter the flow by a link or a Troubleshoot button and answer
 * its questions by pressing buttons in turn. Faults and hub states on the platform decide what the
 * app gets to hear, while a fake page clock makes minutes of waiting pass quickly. A running wait
 * for the hub lives in localStorage under hubReboot, which several tests read or rewrite. Hub
 * states are set before the clock moves, since the app notices them as its timers run.
 */
import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'
import { turn } from './turn'

// The flows provoke refused requests and the loss of the network.
test.use({ expectedErrors: [/status of [45]|ERR_INTERNET_DISCONNECTED|ERR_CONTENT_LENGTH/] })

const unit_id = units.everything
const [LOCK, THERMOSTAT] = [2001, 2002]
const REBOOT = 'POST /v2/units/*/reboot'
const BOX_SYNC = 'POST /v2/units/*/box-sync'
const TICKET = 'POST /v2/units/*/support'
const NOTE = 'POST /v2/units/*/support/*/add-note'

const smartHome = (page: Page) => page.getByRole('button', { name: 'Smart Home, tab' })
const press = (page: Page, ...names: string[]) =>
  names.reduce(async (earlier, name) => {
    // The reduce calls its callback for all names at once, so this wait is what puts the clicks in
    // order. It also lets the same name stand twice: in 'No', 'No' the second click looks for its
    // button after the first is done. If a click fails, the later ones are not made.
    await earlier
    await button(page, name).click()
  }, Promise.resolve())

/** Opens the tests of a device by a link, as other apps can. */
async function openTests(page: Page, device: string) {
  await openSignedIn(page, residents.ben)
  await expect(smartHome(page)).toBeVisible()
  // The clock is replaced once the dashboard is up, so the start of the app runs on real time.
  // Afterwards time still flows by itself, and the tests can add to it.
  await page.clock.install()
  // If the page has no such hook, the optional calls do nothing, and the failure shows at the
  // click below.
  await page.evaluate(() => window.phone?.raise?.('links.opened', 'habitra://troubleshoot'))
  await page.getByRole('button', { name: device }).last().click()
}

/** The platform accepts a reboot of which the hub never hears: the flow says what the hub does. */
const holdHub = (platform: Platform) => platform.addFault({ on: REBOOT, status: 200, body: {} })

const waiting = (page: Page) => page.getByRole('progressbar', { name: 'Rebooting...' })

/** What follows the start of the app and its dashboard takes long on a busy machine. */
const afterStart = { timeout: 30_000 }

test('an offline lock leads from its card through the tests and a reboot of the hub to "all set"', async ({
  page,
  platform,
}) => {
  platform.setDevice({ id: LOCK, online: false })
  // The half second keeps the first request open while the second click of the double click
  // arrives.
  platform.addFault({ on: REBOOT, status: 200, body: {}, delay: 500 })
  await openSignedIn(page, residents.ben)
  await smartHome(page).click()
  await press(page, 'Troubleshoot')
  await page.clock.install()
  await expect(page.getByText('offline', { exact: true })).toBeVisible()
  await expectAccessible(page)

  await page.keyboard.press('Tab')
  // The keyboard is used here because the next step has to take over the focus, which the
  // following line checks.
  await button(page, 'Next').press('Enter')
  await expect(button(page, 'Yes')).toBeFocused()
  await press(page, 'Yes')
  await button(page, 'reboot').dblclick()
  await expect(waiting(page)).toHaveAttribute('aria-valuenow', '0')
  await expectAccessible(page)

  platform.setHub({ unit_id, online: false })
  // runFor fires timers as often as they fall due, whereas fastForward fires a due timer at most
  // once. The app has to see the hub offline before it is set online again: a hub that was not
  // seen to leave does not count as rebooted.
  await page.clock.runFor(6000)
  // Polled, because the reply that makes the app write offlineTime arrives in real time, possibly
  // after the clock has finished its run.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('hubReboot'))).toContain('offlineTime')
  platform.setHub({ unit_id, online: true })
  await page.clock.runFor(8000)
  await expect(page.getByText('try locking and unlocking your door')).toBeVisible()
  // The double click above must have sent one reboot, not two.
  expect(platform.received({ on: REBOOT })).toHaveLength(1)
  // With the hub back, the stored wait has to go, or a later start of the app could take it up
  // again.
  expect(await page.evaluate(() => localStorage.getItem('hubReboot'))).toBeNull()

  await press(page, 'Yes')
  await expect(page.getByRole('main', { name: 'Great! Front Door is all set!' })).toBeFocused()
  await expectAccessible(page)
  await press(page, 'Done')
  await expect(smartHome(page)).toBeVisible()
})

test("a lock's commands stay on the screen in Spanish and with large letters", async ({ page }) => {
  await page.setViewportSize({ width: 277, height: 585 })
  await openSignedIn(page, residents.ben)
  await expect(smartHome(page)).toBeVisible()
  // The settings are written after the app has started, so it takes the reload to make them count.
  await page.evaluate(() => Object.assign(localStorage, { debugSpanish: 'true', language: 'es-US' }))
  await page.reload()
  await expect(button(page, /^Hogar Inteligente/)).toBeVisible()
  await page.evaluate(() => window.phone?.raise?.('links.opened', 'habitra://troubleshoot'))
  await page.getByRole('button', { name: 'Front Door' }).last().click()
  const unlock = await button(page, 'Desbloquear').boundingBox()
  // The button's right edge may lie at 261 at most, which leaves 16 pixels of the 277 free. At x
  // 150, for example, it could be 111 wide.
  expect((unlock?.x ?? 0) + (unlock?.width ?? 0)).toBeLessThanOrEqual(277 - 16)
})

test('the wait for the hub outlasts a reload, and stays closed once it was closed', async ({ page, platform }) => {
  holdHub(platform)
  await openTests(page, 'Hallway')
  await press(page, 'No', 'No', 'reboot')
  await expect(waiting(page)).toBeVisible()
  await page.reload()
  await expect(waiting(page)).toBeVisible(afterStart)

  // Who was away for longer finds the hub ready.
  await page.evaluate(() => {
    const wait = JSON.parse(localStorage.getItem('hubReboot') ?? '{}')
    // Moves the start back by 600,000 ms, ten minutes, and keeps the other fields of the stored
    // wait. The reload then makes the app judge the wait by its age.
    localStorage.setItem('hubReboot', JSON.stringify({ ...wait, startTime: new Date(Date.now() - 600_000) }))
  })
  await page.reload()
  await expect(page.getByText('try triggering the sensor')).toBeVisible(afterStart)

  await press(page, 'Go back', 'reboot')
  await expect(waiting(page)).toBeVisible()
  await press(page, 'Go back')
  await expect(smartHome(page)).toBeVisible()
  await page.reload()
  await expect(smartHome(page)).toBeVisible()
  // A check for something hidden passes at once, so a wait that wrongly came back a little later
  // would be missed without this real second.
  await page.waitForTimeout(1000)
  await expect(waiting(page)).toBeHidden()
})

test('whoever leaves the app while the hub reboots finds it ready', async ({ page, platform }) => {
  holdHub(platform)
  await openTests(page, 'Hallway')
  await press(page, 'No', 'No', 'reboot')
  await expect(waiting(page)).toBeVisible()
  platform.setHub({ unit_id, online: false })
  await page.clock.runFor(6000)
  await expect.poll(() => page.evaluate(() => localStorage.getItem('hubReboot'))).toContain('offlineTime')
  // These 200 seconds and the 120 below make 320 since the hub was seen offline. That is past the
  // 300 after which a hub that stays away is given up in a later test, so the app must look at the
  // hub before it judges by time.
  await page.clock.fastForward(200_000)
  await turn(page, 'hidden')
  platform.setHub({ unit_id, online: true })
  // Holds back the hub's state for three seconds after the app returns, a gap in which it must not
  // report a failure.
  platform.addFault({ on: 'GET /v2/hubs/*', delay: 3000 })
  await page.clock.fastForward(120_000)
  await turn(page, 'visible')
  await expect(page.getByText('try triggering the sensor')).toBeVisible()
})

test('whoever leaves the app before the reboot has begun is not told later that it failed', async ({
  page,
  platform,
}) => {
  // The reply takes a second, so the app is hidden while the request for the reboot is still under
  // way.
  platform.addFault({ on: REBOOT, status: 200, body: {}, delay: 1000 })
  await openTests(page, 'Hallway')
  await press(page, 'No', 'No', 'reboot')
  await turn(page, 'hidden')
  await expect(waiting(page)).toBeVisible()
  await page.clock.fastForward(180_000)
  await turn(page, 'visible')
  // The bar gains about one percent in three seconds: 180 seconds away make 60. The pattern leaves
  // room for the time that passes by itself.
  await expect(waiting(page)).toHaveAttribute('aria-valuenow', /^6\d$/)
})

test('a hub that stays online is rebooted by hand, and one that stays away is for support', async ({
  page,
  platform,
}) => {
  holdHub(platform)
  await openTests(page, 'Hallway')
  await press(page, 'No', 'No', 'reboot')
  await expect(waiting(page)).toBeVisible()
  await page.clock.fastForward(60_000)
  // 60 seconds at three seconds a percent give 20, with one percent of play on either side.
  await expect(waiting(page)).toHaveAttribute('aria-valuenow', /^(19|20|21)$/)
  // Makes 122 seconds in which the hub was online throughout, from which the app concludes that
  // the reboot did not take place.
  await page.clock.fastForward(62_000)
  await expect(page.getByText('We had trouble rebooting your Hub')).toBeVisible()
  await expectAccessible(page)

  await press(page, 'Go back', 'reboot')
  await expect(waiting(page)).toBeVisible()
  platform.setHub({ unit_id, online: false })
  await page.clock.fastForward(6000)
  await expect.poll(() => page.evaluate(() => localStorage.getItem('hubReboot'))).toContain('offlineTime')
  // This second wait fails differently: the hub was seen to go offline and has not come back after
  // another 300 seconds.
  await page.clock.fastForward(300_000)
  await expect(page.getByText("We're sorry that didn't work.")).toBeVisible()
})

test('a reboot that happens while the network is lost does not count as failed', async ({ page, platform }) => {
  holdHub(platform)
  await openTests(page, 'Hallway')
  await press(page, 'No', 'No', 'reboot')
  await expect(waiting(page)).toBeVisible()
  await page.context().setOffline(true)
  await page.clock.runFor(12_000)
  // The steps below no longer know how their device is.
  await expect(page.getByText('online', { exact: true })).toHaveCount(0)
  // With the 12 seconds before, 137 have passed without news of the hub. That is more than the 122
  // that end a wait when the hub is seen online, but here the app could not see it.
  await page.clock.fastForward(125_000)
  await page.context().setOffline(false)
  await page.clock.runFor(12_000)
  // 12 + 125 + 12 seconds are 149, and a third of that is just under 50: the lost time moves the
  // bar but does not end the wait.
  await expect(waiting(page)).toHaveAttribute('aria-valuenow', /^(49|50|51)$/)
  await page.clock.fastForward(170_000)
  await expect(page.getByText('try triggering the sensor')).toBeVisible()
})

test('what was tried reaches support in one ticket, whatever becomes of the requests', async ({ page, platform }) => {
  platform.setHub({ unit_id, model: 'kestrin' })
  // The markup in the name must show as plain text. The button is looked up by 'Hall</b>' below,
  // which would not match if the tags were rendered.
  platform.setDevice({ id: THERMOSTAT, name: '<b>Hall</b>', online: false })
  platform.addFault({ on: REBOOT, status: 503 })
  await openTests(page, 'Hall</b>')
  await press(page, 'Yes', 'reboot')
  await expect(page.getByText('Error rebooting Hub')).toBeVisible()
  await press(page, 'Next')
  // Its card, which lies below, may say so, too, but not to a screen reader.
  await expect(page.getByRole('main')).toMatchAriaSnapshot('- text: /try adjusting your thermostat. Offline/')
  await expect(page.getByText('Error rebooting Hub')).toBeHidden()
  await press(page, 'No')
  const contact = button(page, 'Yes, Contact Me')
  await expect(contact).toBeEnabled()
  await expectAccessible(page)

  await page.context().setOffline(true)
  // Gives the app's timers the chance to notice the lost network before the button is pressed.
  await page.clock.runFor(6000)
  await contact.click()
  await expect(page.getByText('Not available while offline')).toBeVisible()
  await page.context().setOffline(false)
  await page.clock.runFor(6000)

  platform.addFault({ on: TICKET, status: 429, body: { errors: [{ description: 'Too many tickets' }] }, times: 1 })
  await contact.click()
  await expect(page.getByText('Too many tickets')).toBeVisible()
  await expect(contact).toBeDisabled()
  // After the refusal with status 429 the button is locked for a while; the next click needs it
  // enabled again.
  await page.clock.fastForward(31_000)

  platform.addFault({ on: TICKET, cutOff: true, times: 1 })
  await contact.click()
  await expect(page.getByText('Check your chat before you send it again')).toBeVisible()
  // This time the ticket itself gets through and its note is cut off, so the app has a ticket to
  // which the note is still to be added.
  platform.addFault({ on: NOTE, cutOff: true, times: 1 })
  await contact.click()
  await expect(page.getByText('Error creating support ticket')).toBeVisible()
  await press(page, 'Go back', 'No')
  await contact.dblclick()
  await expect(page.getByText(/^TICKET \d+$/)).toBeVisible()
  await expectAccessible(page)
  // One was refused with 429, one cut off, and the third accepted. The double click adds none,
  // because it reuses the accepted ticket.
  expect(platform.received({ on: TICKET })).toHaveLength(3)
  const notes = platform.received({ on: NOTE }).map(({ body }) => (body as { note: string }).note)
  // The first note was cut off and the second came from the double click, which must send it once.
  expect(notes).toHaveLength(2)
  expect(notes[1]).toContain('<li>Remote Hub reboot: Failed, 503</li><li>Manual Hub reboot: Success</li>')

  // The listener has to be there before the click, or the popup could open unheard.
  const chat = page.waitForEvent('popup')
  await press(page, 'Open Chat')
  await expect((await chat).getByText(/^Conversation \d+$/)).toBeVisible()
  await page.goBack()
  // Coming back from the chat must not allow a second ticket.
  await expect(contact).toBeDisabled()
  await press(page, 'Not now')
  await expect(smartHome(page)).toBeVisible()
})

test('a jam that happens during the tests is found', async ({ page, platform }) => {
  // The lock is not jammed yet when the tests open; the Unlock pressed below brings the jam about.
  platform.setDevice({ id: LOCK, conduct: 'jams' })
  await openTests(page, 'Front Door')
  await press(page, 'Unlock')
  await expect(page.getByText('Jammed').last()).toBeVisible()
  await press(page, 'No')
  await expect(page.getByText('Yale status').last()).toBeVisible()
  await press(page, 'Next', 'Yes')
  await expect(page.getByText('Your lock may be jammed')).toBeVisible()
})

test('nobody is asked about a lock that has left the home meanwhile', async ({ page, platform }) => {
  await openTests(page, 'Front Door')
  await expect(page.getByText('Is this device working?')).toBeVisible()
  const home = platform.world.units.find(({ id }) => id === unit_id)
  // Takes the lock out of the platform's own data while the page still shows it, so the app learns
  // of it when it next asks.
  if (home) home.devices = home.devices.filter(({ id }) => id !== LOCK)
  await page.clock.fastForward(6000)
  // Just the event is sent, and visibilityState keeps its value, so the app sees a visible page
  // and has a reason to ask again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(page.getByText('This device is no longer in your home')).toBeVisible()
  await expect(button(page, 'Yes')).toBeHidden()
})

test('a lock that cannot be turned is handed to the staff, with what was found', async ({ page }) => {
  await openTests(page, 'Front Door')
  await press(page, 'No', 'Next', 'Yes')
  await expect(page.getByText('Are you getting any errors or sounds')).toBeVisible()
  await press(page, 'No', 'No', 'Create a Service Request')
  await expect(page.getByRole('textbox').first()).toHaveValue(/^The lock "Front Door" appears to be online\./)
})

test('when a reboot has not helped, the connections are reset once', async ({ page, platform }) => {
  platform.addFault({ on: REBOOT, status: 500 })
  await openTests(page, 'Balcony Door')
  // The first reset is answered after a second, and times: 1 leaves the next one without a delay.
  platform.addFault({ on: BOX_SYNC, delay: 1000, times: 1 })
  await press(page, 'No', 'No', 'reboot', 'Next', 'No')
  const lateReply = page.waitForResponse(/box-sync/)
  await press(page, 'Reset Connection', 'SKIP')
  // The reply to the skipped reset arrives when its screen is gone. The second attempt must still
  // show its own progress.
  await lateReply
  await press(page, 'Go back', 'Reset Connection')
  await expect(page.getByRole('progressbar', { name: 'Resetting Connection...' })).toBeVisible()
  await page.clock.fastForward(62_000)
  await expect(page.getByText('try triggering the sensor').last()).toBeVisible()
  await press(page, 'No')
  await expect(page.getByText("We're sorry that didn't work.")).toBeVisible()
})

test('the modes of a thermostat have room for their Spanish names', async ({ page, platform }) => {
  platform.addFault({ on: REBOOT, status: 500 })
  await openSignedIn(page, residents.ben)
  await expect(smartHome(page)).toBeVisible()
  await page.evaluate(() => Object.assign(localStorage, { debugSpanish: 'true', language: 'es-US' }))
  await page.reload()
  await expect(page.getByRole('button', { name: ', pestaña' }).first()).toBeVisible()
  await page.evaluate(() => window.phone?.raise?.('links.opened', 'habitra://troubleshoot'))
  await page.getByRole('button', { name: 'Living Room' }).last().click()
  await press(page, 'No', 'Sí', 'Reiniciar', 'Siguiente')
  const off = page.getByRole('radio', { name: 'Apagado' })
  // Measures what the label leaves free inside the button: a button 90 wide with a label of 80
  // leaves 10, and more than 4 is asked for.
  const room = await off.evaluate(
    ({ clientWidth, firstElementChild }) => clientWidth - (firstElementChild?.clientWidth ?? 0),
  )
  expect(room).toBeGreaterThan(4)
})

test('a lock that needs it gets its power taken and given back', async ({ page, platform }) => {
  const suggestion = { device_id: LOCK, device_type: 'entry_control', suggested_workflows: ['power_cycle'] }
  // The unit's health report names the lock and a power cycle, which leads to steps of their own
  // instead of the usual questions.
  platform.setUnit({ id: unit_id, health: { devices: [suggestion] } })
  await openSignedIn(page, residents.ben)
  await press(page, 'Troubleshoot')
  await expect(page.getByRole('listitem')).toHaveCount(6)
  // What follows would stand below the edge.
  await page.setViewportSize({ width: 360, height: 560 })
  await button(page, 'Next').press('Enter')
  await expect(button(page, 'Lock')).toBeFocused()
  // On the low screen the answer would lie below the edge, so the page has to bring it into view
  // along with the focused button.
  await expect(button(page, 'Yes')).toBeInViewport()
  await expectAccessible(page)
  await press(page, 'Yes', 'Done')
  await expect(smartHome(page)).toBeVisible()
})
